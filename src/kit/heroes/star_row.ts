import { Component, frameByName, type Node, register, Sprite, scaleTo } from '../../engine';
import { drawEach } from '../copies';

/** Share of a star's width from one to the next. */
const STEP = 0.86;
/** How large a star begins to shine. */
const BRIGHT = 2.4;
const FLASH_SECONDS = 0.4;

/** Stars of a hero; those of an awakened one look finer with each step. */
export class star_row extends Component {
  /** Copied for each star. */
  ndStar!: Node;
  size = 0;

  /** `all`: the others stand there unlit. */
  setStars(lit = 0, awaken = 0, all = lit): void {
    const { size, node } = this;
    const step = Math.min(STEP * size, (node.width - size) / Math.max(1, all - 1));
    drawEach(this.ndStar, Sprite, Array.from({ length: all }), (star, _entry, place) => {
      star.spriteFrame = frameByName(`star-${place < lit ? 1 + awaken : 0}`);
      star.node.x = (place - (all - 1) / 2) * step;
    });
  }

  /** The star at a place has just been lit. */
  flash(place: number): void {
    const star = this.node.children[place + 1];
    star.scale = BRIGHT;
    star.runAction(scaleTo(FLASH_SECONDS, 1));
  }
}

register(star_row);
