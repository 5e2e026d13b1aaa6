import { bars } from "../../../art/kit/bars";
import { kit } from "../../../art/kit/kit";

export default kit(bars);
