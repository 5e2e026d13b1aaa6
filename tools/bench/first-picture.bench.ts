import { waitOnSlowLine } from "./slow-line";

export default waitOnSlowLine("a new player sees the loading screen", 1.5, ({ picture }) => picture);
