import { skeleton } from "../../../../../art/figures/bake";
import { hero } from "../../../../../art/figures/looks/hero";

// Menus show him much larger than the arena does.
export default skeleton("jiumozhi", hero, { width: 150, height: 270, density: 2 });
