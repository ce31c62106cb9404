import type { Picture } from '../assets/picture';
import type { Node } from '../node';
import { scene } from '../scene';
import type { Sprite } from '../widgets/sprite';

/**
 * Brings pictures to the graphics card, which holds up a phone: at once what is in sight, and of all that waits beside
 * the window one a frame, as soon as there is nothing else to bring.
 */
export class Uploads {
  private readonly waiting = new Set<Sprite>();
  private next: Picture | undefined;
  private isBusy = false;

  /** Whether a sprite may show its picture now. If not, it is asked to show it again in a while. */
  admits(sprite: Sprite, picture: Picture): boolean {
    if (picture.drawing || picture === this.next) return true;
    const isSeen = isInSight(sprite.node);
    this.isBusy ||= isSeen;
    if (!isSeen) this.waiting.add(sprite);
    return isSeen;
  }

  /** Before each drawing. */
  step(): void {
    this.next = undefined;
    for (const sprite of this.waiting) {
      const picture = sprite.isValid && sprite.spriteFrame?.picture;
      if (picture && !picture.drawing && !isInSight(sprite.node)) {
        if (this.isBusy) continue;
        this.next ??= picture;
        if (picture !== this.next) continue;
      }
      this.waiting.delete(sprite);
      if (picture) sprite.changed();
    }
    this.isBusy = false;
  }
}

function isInSight(node: Node): boolean {
  const { x, y, width, height } = node.worldRect;
  return x <= scene.width && y <= scene.height && x + width >= 0 && y + height >= 0;
}
