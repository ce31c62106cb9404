import { Component, register } from '../../../engine';

/** The band repeats after so much. */
const LENGTH = 312;
/** Seconds for a round, at rest and while the light runs. */
const [CALM, QUICK] = [8, 2];

/** Shadows that ride round the lantern. */
export class lamp_riders extends Component {
  private seconds = CALM;

  hurry(on: boolean): void {
    this.seconds = on ? QUICK : CALM;
  }

  override update(dt: number): void {
    this.node.x = (this.node.x + (dt * LENGTH) / this.seconds) % LENGTH;
  }
}

register(lamp_riders);
