/*
 * Turns the phase from BaseAnim into scale and opacity: the scale grows through the whole round,
 * while the opacity peaks halfway, at what the node had on loading.
 */
import { register } from '../../engine';
import { BaseAnim } from './base_anim';

/** Spreads like a ripple: it grows, shows and fades, and begins anew. */
export class spread_out extends BaseAnim {
  spreadSpeed = 1;
  minScale = 1;
  maxScale = 1;
  minOpacity = 0;
  private fullOpacity = 0;

  override onLoad(): void {
    this.fullOpacity = this.node.opacity;
    // With no range or no speed it rests, and starts no clock for its group.
    this.enabled = this.minScale !== this.maxScale && this.spreadSpeed > 0;
    if (this.enabled) this.initGroup(this.spreadSpeed);
  }

  override update(dt: number): void {
    super.update(dt);
    const { phase, minScale, maxScale, minOpacity, fullOpacity } = this;
    const shown = phase < 0.5 ? 2 * phase : 2 - 2 * phase;
    this.node.scale = minScale + (maxScale - minScale) * phase;
    this.node.opacity = minOpacity + shown * (fullOpacity - minOpacity);
  }
}

register(spread_out);
