import { Component, register } from '../../../engine';

/** Pixels a second. */
const SPEED = 36;
const STEP = { seconds: 0.28, rise: 3 };

/** Goes to and fro along a street, step by step. */
export class passer_by extends Component {
  private readonly street = { from: 0, to: 0, y: 0 };
  private walked = 0;

  walk(from: number, to: number): void {
    Object.assign(this.street, { from, to, y: this.node.y });
  }

  override update(dt: number): void {
    const { from, to, y } = this.street;
    const length = to - from;
    this.walked = (this.walked + dt) % ((2 * length) / SPEED);
    const way = this.walked * SPEED;
    const isBack = way > length;
    const step = Math.abs(Math.sin((Math.PI * this.walked) / STEP.seconds));
    this.node.setPosition(isBack ? to - (way - length) : from + way, y + STEP.rise * step);
    this.node.scaleX = isBack ? -1 : 1;
  }
}

register(passer_by);
