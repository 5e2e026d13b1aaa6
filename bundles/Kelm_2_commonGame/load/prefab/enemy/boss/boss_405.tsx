import { prefab } from "#engine";
import { ChapterBoss } from "../../../../../../src/battle/bosses/ChapterBoss";
import { Boss } from "../../../../parts/Enemy";

export default prefab(<Boss kind={ChapterBoss} name="boss/boss_405" radius={140} middle={250} height={560} />);
