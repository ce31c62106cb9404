import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { canAfford } from '../../../helpers/things/prices';
import type { RewardEntry } from '../../../helpers/things/rewards';
import type { cost_line } from '../../../kit/things/cost_line';
import type { attribute_list } from '../../../kit/values/attribute_list';
import type { Piece } from '../gear/piece_after';
import { isFull, type Kind, priceOf, type Track, tracks } from './kinds';

/** Of the columns before and after the step, and of the first one alone. */
const COLUMN = { left: -184, middle: 0 };
const RANKS = 1001047;

/** What a piece gains by its ranks, refinings or stars, now and with the next step, and what that costs. */
export class steps_board extends BaseComponent {
  lbGain!: Label;
  ndNow!: Node;
  lbNow!: Label;
  now!: attribute_list;
  /** All that is gone after the last step. */
  ndNext!: Node;
  /** Stands below it then. */
  ndTop!: Node;
  lbNext!: Label;
  next!: attribute_list;
  lbCost!: Label;
  costs!: cost_line;
  lbHint!: Label;
  private price: RewardEntry<number>[] = [];

  show(kind: Kind, track: Track, piece: Piece): void {
    const { column, unit, gain = kind.texts.refined, cost } = tracks[track];
    const { [track]: level = 0 } = piece;
    const data = kivra.DataMgr.getDataInst('Card').getNowAndNextMountData(piece, track, column, kind.isWeapon);
    const full = isFull(kind, track, piece);
    this.lbGain.string = i18n(gain);
    this.lbNow.string = level + i18n(unit);
    this.lbNext.string = level + 1 + i18n(unit);
    this.now.setGains(data.nowData.slice(0, 4));
    this.next.setGains(data.nextData.slice(0, 4));
    this.ndNow.x = full ? COLUMN.middle : COLUMN.left;
    this.ndNext.active = !full;
    this.ndTop.active = full;
    this.lbCost.string = i18n(cost);
    this.price = priceOf(kind, track, piece);
    this.costs.setCosts(this.price);
    this.lbHint.string = track === 'rank' ? i18n(RANKS) : '';
  }

  /** Tells the player what is short. */
  canPay(): boolean {
    return this.price.length > 0 && canAfford(this.price);
  }
}

register(steps_board);
