import { waitOnSlowLine } from "./slow-line";

export default waitOnSlowLine("he can move the hero of his first battle", 5, ({ touch }) => touch);
