import { boards } from "../../../art/kit/boards";
import { kit } from "../../../art/kit/kit";

export default kit(boards);
