import { unlocks } from "../../../../../art/icons/features";
import { icons } from "../../../../../art/icons/icon";

export default { pictures: icons(unlocks, "modules", 260) };
