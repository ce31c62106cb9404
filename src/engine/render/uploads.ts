import { isLoading } from '../assets/loader';
import { Picture } from '../assets/picture';
import type { Node } from '../node';
import { scene } from '../scene';
import type { Visual } from '../widgets/visual';

/** Units. Outlines and shadows of a text reach out of its node. */
const REACH = 20;

/**
 * Brings pictures and texts to the graphics card, which holds up a phone: at once what is in sight, and of all that waits
 * beside the window one a frame, as soon as there is nothing else to bring.
 */
export class Uploads {
  /** What each of them is to show: a picture, or what it writes itself. */
  private readonly waiting = new Map<Visual, object>();
  private next: object | undefined;
  private isBusy = false;

  /** Whether something new may be shown now. If not, whoever shows it is asked to do so again in a while. */
  admits(visual: Visual, thing: object): boolean {
    if (thing === this.next) return true;
    const isSeen = isInSight(visual.node, thing);
    // texts change all the time
    this.isBusy ||= isSeen && thing instanceof Picture;
    if (!isSeen) this.waiting.set(visual, thing);
    return isSeen;
  }

  /** Before each drawing. */
  step(): void {
    const isBusy = this.isBusy || isLoading();
    this.isBusy = false;
    this.next = undefined;
    for (const [visual, thing] of this.waiting) {
      const isThere = thing instanceof Picture && thing.drawing;
      if (visual.isValid && !isThere && !isInSight(visual.node, thing)) {
        if (isBusy) continue;
        this.next ??= thing;
        if (thing !== this.next) continue;
      }
      this.waiting.delete(visual);
      if (visual.isValid) visual.changed();
    }
  }
}

function isInSight(node: Node, thing: object): boolean {
  const { x, y, width, height } = node.worldRect;
  const reach = thing instanceof Picture ? 0 : REACH;
  const [right, top] = [scene.width + reach, scene.height + reach];
  return x < right && y < top && x + width > -reach && y + height > -reach;
}
