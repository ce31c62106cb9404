/*
 * Fills a row of the stage list from a plain Stage. Tint, frame, marks and awards are all set on
 * every call of initData, so nothing of an earlier stage remains when a row is filled again.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Node, register, type Sprite, WHITE } from '../../../engine';
import { drawEach } from '../../../kit/copies';
import type { CellItem } from '../../../kit/things/item_cell';
import { award_link } from './award_link';

interface Stage {
  /** Its title picture. */
  pic: string;
  isCurrent: boolean;
  isDone: boolean;
  awards: readonly CellItem[];
}

/** The pictures of stages that are still to come. */
const DIM = '#8a8fa0';

/** A stage of the card game with what it brings. */
export class act_revelry_flip_rule_unit extends BaseComponent {
  spFrame!: Sprite;
  spChapter!: Sprite;
  ndDone!: Node;
  ndCurrent!: Node;
  ndAward!: Node;

  /**
   * A stage can be current and done at once; it then has the stamp, but neither the pennant nor
   * the lit frame. With stage 3 running, 2 is stamped, 3 has the pennant and 4 is dimmed.
   */
  initData(_index: number, { pic, isCurrent, isDone, awards }: Stage): void {
    this.autoSetSprite(this.spChapter, `uibg/${pic}`);
    this.spChapter.node.color = isCurrent || isDone ? WHITE : DIM;
    this.spFrame.spriteFrame = frameByName(isCurrent && !isDone ? 'row-on' : 'row');
    this.ndDone.active = isDone;
    this.ndCurrent.active = isCurrent && !isDone;
    drawEach(this.ndAward, award_link, awards, (link, award) => link.setAward(award));
  }
}

register(act_revelry_flip_rule_unit);
