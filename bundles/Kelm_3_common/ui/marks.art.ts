import { kit } from "../../../art/kit/kit";
import { marks } from "../../../art/kit/marks";

export default kit(marks);
