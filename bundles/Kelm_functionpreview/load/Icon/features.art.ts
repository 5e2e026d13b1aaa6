import { features } from "../../../../art/icons/features";
import { icons } from "../../../../art/icons/icon";

export default { pictures: icons(features, "features") };
