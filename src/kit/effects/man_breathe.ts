/*
 * Turns the phase from BaseAnim into a scale that rises and falls once a round, starting from the
 * scale the node has on loading.
 */
import { register } from '../../engine';
import { BaseAnim } from './base_anim';

/** Swells sideways, half as much upwards, and shrinks back. */
export class man_breathe extends BaseAnim {
  maxScale = 2;
  private rest = { x: 1, y: 1 };

  override onLoad(): void {
    this.rest = { x: this.node.scaleX, y: this.node.scaleY };
    this.initGroup(this.speed);
  }

  override update(dt: number): void {
    super.update(dt);
    const { phase, maxScale, rest } = this;
    const swollen = phase < 0.5 ? 2 * phase : 2 - 2 * phase;
    // At phase 0.25 with maxScale 2, a node of scale 1 stands at 1.5 by 1.25.
    this.node.setScale(rest.x + swollen * (maxScale - rest.x), rest.y + (swollen * (maxScale - rest.y)) / 2);
  }
}

register(man_breathe);
