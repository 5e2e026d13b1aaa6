import { type ClipPlayer, Component, type Particles, type Skeleton, type Sprite } from "#engine";
import { Config_Kelm as Config } from "../../data/Config_Kelm";
import { AudioMag } from "../../framework/audio/AudioMag";

/** Seconds in which the master goes back to rest. */
const REST = 0.3;

/** The master of the forge, and the blade on his anvil. */
export class Smithy extends Component {
  smith!: Skeleton;
  /** What a blow does to everything around him. */
  blow!: ClipPlayer;
  sparks!: readonly Particles[];
  /** The blade as it is, and as it comes out of the fire. */
  role!: Sprite;
  hot!: Sprite;
  /** Blades from the first to the finest. */
  sfArr_dao!: readonly string[];
  /** The hammer is on its way, and has not landed yet. */
  isSwinging = false;

  override onEnable(): void {
    const { smith } = this;
    smith.setFade("forge", "idle", REST);
    smith.onEvent = () => this.land();
    smith.onComplete = ({ name }) => {
      if (name === "forge") smith.play("idle");
    };
  }

  showBlade(rank: number): void {
    const blade = this.sfArr_dao[Math.max(0, Math.min(rank, this.sfArr_dao.length - 1))] ?? "";
    this.role.frame = blade;
    this.hot.frame = `${blade}_hot`;
  }

  strike(): void {
    this.isSwinging = true;
    this.smith.restart("forge", false);
    this.blow.play();
  }

  private land(): void {
    this.isSwinging = false;
    AudioMag.getInstance().playSound(Config.SEF_Forge);
    for (const sparks of this.sparks) sparks.play();
  }
}
