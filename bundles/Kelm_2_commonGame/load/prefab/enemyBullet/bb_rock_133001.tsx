import { prefab } from "#engine";
import { RockStrike } from "../../../../../src/battle/enemies/bullets/RockStrike";
import { Strike } from "./parts/Strike";

export default prefab(<Strike look="boulder" size={260} radius={200} kind={RockStrike} />);
