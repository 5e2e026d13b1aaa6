import { icons } from "../../../../art/icons/icon";
import { signs } from "../../../../art/icons/signs";

export default { pictures: icons(signs, "menu", 80) };
