import type { Node, Vec2 } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../data/Config_Asset_Kelm";
import { EffectMag_Kelm } from "../../effects/EffectMag_Kelm";
import { StopBuff } from "./StopBuff";

const at: Vec2 = { x: 0, y: 0 };

/** Sees stars, which circle above everybody's heads. */
export class EnemyBuff_Stun_Kelm extends StopBuff {
  readonly buffId = 2;
  readonly efNodeKey = Asset.APK_EF_Buff_Stun;

  protected override onBuffUpdate(): void {
    if (this.efNode) this.follow(this.efNode);
  }

  protected override onInitEffectNode(stars: Node): void {
    stars.scale = this.baseEnemyTs.prefabData.stunNS;
    EffectMag_Kelm.ins.effectNode_stun.addChild(stars);
    this.follow(stars);
  }

  private follow(stars: Node): void {
    const { actNode, prefabData } = this.baseEnemyTs;
    actNode.toWorld(prefabData.stunNPX, prefabData.stunNPY, at);
    EffectMag_Kelm.ins.effectNode_stun.toLocal(at.x, at.y, at);
    stars.setPosition(at.x, at.y);
  }
}
