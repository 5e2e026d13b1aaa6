import { prefab } from "#engine";
import { WeaponType_Kelm } from "../../../../../src/data/skills/skillIds";
import { WeaponOffer } from "./parts/WeaponOffer";

export default prefab(<WeaponOffer id={WeaponType_Kelm.Super_RotatingKnife} />);
