import { type ClipPlayer, Component } from "#engine";

const APPEARING = 0.3;

/** The light over what is precious: it rises when the thing has come down, and then glows on. */
export class DropItemLight_Yellow_Kelm extends Component {
  appearing!: ClipPlayer;
  glowing!: ClipPlayer;

  override onLoad(): void {
    this.node.on("onShow", this.onShow, this);
  }

  override onEnable(): void {
    this.hide(this.appearing);
    this.hide(this.glowing);
  }

  private onShow(): void {
    this.appearing.node.opacity = 255;
    this.appearing.play("ani_cx");
    this.scheduleOnce(this.glow, APPEARING);
  }

  private readonly glow = (): void => {
    this.hide(this.appearing);
    this.glowing.node.opacity = 255;
    this.glowing.play("ani_xh");
  };

  private hide(light: ClipPlayer): void {
    light.stop();
    light.node.opacity = 0;
  }
}
