import { prefab } from "#engine";
import { Strip } from "../../../parts/GroundMark";

/** Shows how far somebody will strike from where he stands. */
export default prefab(<Strip name="strip" />);
