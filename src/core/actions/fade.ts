/*
 * Turns the chosen kind of fade into steps for the base class, which adds the delays and repeats.
 */
import { fadeIn, fadeOut, fadeTo, type Action as Motion, type Node, register } from '../../engine';
import { Action } from './action';

export const FadeType = { TO: 0, IN: 1, OUT: 2 } as const;

/** Fades a node: to one opacity after the other, in, or out. */
export class Fade extends Action {
  fadeType: number = FadeType.TO;
  /** Opacities, 0 to 255. */
  fade: readonly number[] = [];
  origFade = 0;

  protected override steps(target: Node): Motion[] {
    // Comes first, so that the fade starts from origFade; without isSetOrig it starts from the
    // opacity that the node has.
    this.restore(target);
    if (this.fadeType === FadeType.IN) return [fadeIn(this.time)];
    if (this.fadeType === FadeType.OUT) return [fadeOut(this.time)];
    return this.fade.map(opacity => fadeTo(this.time, opacity));
  }

  protected override restore(target: Node): void {
    if (this.isSetOrig) target.opacity = this.origFade;
  }
}

register(Fade);
