import { Component, director, instantiate, type Node } from "#engine";
import { Config_Asset_Kelm as Asset } from "../../data/Config_Asset_Kelm";
import { AssetLoader_Kelm } from "../../framework/assets/AssetLoader_Kelm";

/** Waits to hear which level is wanted, and takes the waiting screen away when it stands. */
export class PourBulletSceneManager extends Component {
  place!: Node;

  override onLoad(): void {
    director.once("PourBullet", this.begin, this);
  }

  override onDestroy(): void {
    director.off("PourBullet", this.begin, this);
  }

  private begin(level: number): void {
    void this.initPourBulletSceneByIndex(level, () => globalThis.waitingEndFunc?.());
  }

  /** Levels are counted from 1 on the way here. Whoever asks for one that there isn't goes home. */
  async initPourBulletSceneByIndex(level: number, done: () => void = () => {}): Promise<void> {
    const prefab = await AssetLoader_Kelm.getPrefab(Asset.APK_Prefab_PourBullet + level);
    if (!this.isValid) return;
    done();
    if (prefab) this.place.addChild(instantiate(prefab));
    // the way here ends only with this frame, and until then there is no other
    else this.scheduleOnce(() => void AssetLoader_Kelm.toMainScene());
  }
}
