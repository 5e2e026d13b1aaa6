import { boards } from "../../../art/kit/boards";

export default { pictures: boards };
