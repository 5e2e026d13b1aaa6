import { skeleton } from "../../../../../art/figures/bake";
import { hero } from "../../../../../art/figures/looks/hero";

// Menus show him much larger than the arena does.
export default skeleton("jiumozhi", hero, { width: 140, height: 256, density: 1.3 });
