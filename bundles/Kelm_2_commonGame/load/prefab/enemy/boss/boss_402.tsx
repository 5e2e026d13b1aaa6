import { prefab } from "#engine";
import { ChapterBoss } from "../../../../../../src/battle/bosses/ChapterBoss";
import { Boss } from "../../../../parts/Enemy";

export default prefab(<Boss kind={ChapterBoss} name="boss/boss_402" radius={150} middle={250} height={560} />);
