import { buttons } from "../../../art/kit/buttons";
import { kit } from "../../../art/kit/kit";

export default kit(buttons);
