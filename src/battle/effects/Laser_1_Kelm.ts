import { type Beam, Component } from "#engine";

/** Lets waves run through a beam, in a pause too. */
export class Laser_1_Kelm extends Component {
  mat!: Beam;
  timer = 0;

  override update(dt: number): void {
    this.timer += dt;
    this.mat.iTime = this.timer;
  }
}
