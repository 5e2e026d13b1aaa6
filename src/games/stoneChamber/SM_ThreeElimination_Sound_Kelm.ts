import { assets, Component, SoundClip, sound } from "#engine";
import { AudioMag } from "../../framework/audio/AudioMag";

/** Sounds that only this game has lie in its own bundle. */
export class SM_ThreeElimination_Sound_Kelm extends Component {
  onPlaySwap(): void {
    this.play("res/sound/sef_swap");
  }

  onPlayElimination(): void {
    this.play("res/sound/sef_elimination");
  }

  private play(path: string): void {
    const clip = assets.find(path, SoundClip);
    if (clip && AudioMag.getInstance().isOpenSound) sound.play(clip);
  }
}
