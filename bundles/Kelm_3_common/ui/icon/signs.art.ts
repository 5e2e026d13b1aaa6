import { icons } from "../../../../art/icons/icon";
import { signs } from "../../../../art/icons/signs";

const { settings = "", ...others } = signs;

/** Only the settings can be opened in a battle. */
export default { pictures: { ...icons(others, "menu", 80), ...icons({ settings }, "kit", 80) } };
