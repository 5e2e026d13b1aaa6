import { Component } from "#engine";
import { Config_Kelm as Config } from "../../data/Config_Kelm";
import { AudioMag } from "../../framework/audio/AudioMag";

/** What can be heard from the skills of Feng Qingyang. */
export enum EnableSound {
  FQY_LongJuanFeng = 1,
  FQY_SiSheJian = 2,
  FQY_ZhaoHuanJian = 3,
  FQY_FenShen = 4,
  FQY_HuaShenJian = 5,
}

const sounds: ReadonlyMap<EnableSound, string> = new Map([
  [EnableSound.FQY_LongJuanFeng, Config.SEF_FQY_S1],
  [EnableSound.FQY_SiSheJian, Config.SEF_FQY_S2],
  [EnableSound.FQY_ZhaoHuanJian, Config.SEF_FQY_S3],
  [EnableSound.FQY_FenShen, Config.SEF_FQY_S4],
  [EnableSound.FQY_HuaShenJian, Config.SEF_FQY_S5],
]);

/** Is heard whenever it appears; many at once are heard as one. */
export class EnablePlaySound_Kelm extends Component {
  soundKey = EnableSound.FQY_LongJuanFeng;
  /** Milliseconds. */
  playIntervalLimit = 50;

  override onEnable(): void {
    const sound = sounds.get(this.soundKey);
    if (sound) AudioMag.getInstance().playSound_intervalLimit(sound, this.playIntervalLimit);
  }
}
