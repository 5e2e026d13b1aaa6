import type { Art } from "../../../../../art/hand/picture";
import { icons } from "../../../../../art/icons/icon";
import { items } from "../../../../../art/icons/items";

const art: Art = { pictures: icons(items, "items") };

export default art;
