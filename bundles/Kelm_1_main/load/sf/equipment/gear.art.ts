import type { Art } from "../../../../../art/hand/picture";
import { gear } from "../../../../../art/icons/gear";
import { icons } from "../../../../../art/icons/icon";

const numbered = Object.entries(gear).flatMap(([name, bands]) => bands.map((svg, i) => [`${name}${i + 1}`, svg]));

const art: Art = { pictures: icons(Object.fromEntries(numbered), "gear") };

export default art;
