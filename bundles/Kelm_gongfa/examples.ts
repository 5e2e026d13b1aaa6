import { WeaponType_Kelm as Weapon } from "../../src/data/skills/skillIds";
import type { GongFaDetailDia_Kelm } from "../../src/progression/techniques/GongFaDetailDia_Kelm";
import { example } from "../../src/stage/example";

export default { dia_GongFaDetail: example<GongFaDetailDia_Kelm>(() => [Weapon.RotatingKnife]) };
