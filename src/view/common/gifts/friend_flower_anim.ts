/*
 * Plays an announcement that closes itself: initData writes the text, and initWidget lets the
 * picture grow, stay and fade.
 */
import { call, delay, fadeOut, type Node, parallel, type RichText, register, scaleTo, sequence } from '../../../engine';
import { broadstStringHandler } from '../../../helpers/texts/broadcasts';
import type { Notice } from '../../../mgrs/views/marquee';
import { view_base } from '../../view_base';

const SECONDS = 2.5;

/** Somebody has sent flowers: everybody sees it for a moment. */
export class friend_flower_anim extends view_base {
  ndFlowers!: Node;
  rtText!: RichText;

  override initData(notice?: Notice): void {
    if (notice) this.rtText.string = broadstStringHandler(notice, null, true);
  }

  override initWidget(): void {
    this.ndFlowers.scale = 0.3;
    // Fades and grows at once, so the whole show takes 0.3 + 2.5 + 0.4 = 3.2 seconds. The close
    // comes last in the sequence, or it would cut this short.
    const leave = parallel(fadeOut(0.4), scaleTo(0.4, 1.2));
    this.ndFlowers.runAction(
      sequence(
        scaleTo(0.3, 1),
        delay(SECONDS),
        leave,
        call(() => this.close()),
      ),
    );
  }
}

register(friend_flower_anim);
