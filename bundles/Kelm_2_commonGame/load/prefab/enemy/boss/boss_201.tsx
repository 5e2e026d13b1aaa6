import { prefab } from "#engine";
import { ChapterBoss } from "../../../../../../src/battle/bosses/ChapterBoss";
import { Boss } from "../../../../parts/Enemy";

export default prefab(<Boss kind={ChapterBoss} name="boss/boss_201" radius={90} middle={155} height={365} />);
