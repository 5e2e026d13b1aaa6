import { prefab } from "#engine";
import { ChapterBoss } from "../../../../../../src/battle/bosses/ChapterBoss";
import { Boss } from "../../../../parts/Enemy";

export default prefab(<Boss kind={ChapterBoss} name="boss/boss_108" radius={82} middle={140} height={316} />);
