import { prefab } from "#engine";
import { ClawStrike } from "../../../../../src/battle/enemies/bullets/ClawStrike";
import { Strike } from "./parts/Strike";

export default prefab(<Strike look="claws" radius={150} kind={ClawStrike} />);
