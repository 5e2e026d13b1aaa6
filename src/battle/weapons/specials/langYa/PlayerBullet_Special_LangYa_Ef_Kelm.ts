import { CLIP_FINISHED, type ClipPlayer, type Vec2 } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../../../data/Config_Asset_Kelm";
import { PlayerShot } from "../../PlayerShot";

/** The arc that the great blade cuts into the air. It hurts nobody. */
export class PlayerBullet_Special_LangYa_Ef_Kelm extends PlayerShot {
  ani!: ClipPlayer;

  protected readonly poolKey = Asset.APK_Obj_Special_LangYa_Ef;

  override onLoad(): void {
    this.ani.node.on(CLIP_FINISHED, this.onRecovery, this);
  }

  /** To the left it is mirrored, as the blade always comes from above. */
  onInit({ x }: Vec2): void {
    this.node.scaleX = Math.abs(this.node.scaleX) * (x < 0 ? -1 : 1);
    this.ani.play();
  }

  protected override fly(): void {}
}
