import { icons } from "../../../../art/icons/icon";
import { signs } from "../../../../art/icons/signs";

const { settings = "", feedback = "", ...others } = signs;

/** Settings and feedback can be opened in a battle too. */
export default { pictures: { ...icons(others, "menu", 80), ...icons({ settings, feedback }, "kit", 80) } };
