import { skeleton } from "../../../../../art/figures/bake";
import { hero } from "../../../../../art/figures/looks/hero";

// The screens over a battle show him larger than the arena does.
export default skeleton("jiumozhi", hero, { width: 140, height: 256, density: 1.3 });
