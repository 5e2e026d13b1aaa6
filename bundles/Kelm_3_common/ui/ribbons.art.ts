import { kit } from "../../../art/kit/kit";
import { ribbons } from "../../../art/kit/ribbons";

export default kit(ribbons);
