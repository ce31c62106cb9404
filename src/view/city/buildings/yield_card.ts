/*
 * Writes a building's yield at one level onto a card: title, period and rewards with their
 * amounts. The owner calls `setLevel` with a table row, and may do so again at any time, since
 * each call decides afresh which places are shown.
 */
import { HOUR } from '../../../../content/rules/time';
import type { MaincityRow } from '../../../../content/tables/city/city.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { getSmallItemPath } from '../../../core/pictures/picture_paths';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { getTimeToChinese } from '../../../helpers/time';

/** Shorter numbers are written out: levels differ by little. */
const LONG = 1_000_000;

/** Tells what a building brings at one of its levels. */
export class yield_card extends BaseComponent {
  lbName!: Label;
  lbPeriod!: Label;
  /**
   * These lists run in parallel: one index is one reward.
   */
  things: Node[] = [];
  icons: Sprite[] = [];
  counts: Label[] = [];

  /** `ratio`: what the player's office makes of it. */
  setLevel(name: string, { rwdcd = 0, loopreward }: MaincityRow, ratio = 1): void {
    this.lbName.string = name;
    // An hour has its own wording; other periods are spelled out from the seconds.
    this.lbPeriod.string = rwdcd === HOUR ? '每小时产出' : `每${getTimeToChinese(rwdcd, false, true, true)}产出`;
    const things = getItemDataAtStr(loopreward, false);
    // Goes through the places and not the rewards, so spare places are hidden and surplus rewards
    // are dropped.
    this.things.forEach((holder, place) => {
      const thing = things[place];
      holder.active = !!thing;
      if (!thing) return;
      // Rounded down after the ratio: 15 at a ratio of 1.5 is 22.5 and shows as 22.
      this.counts[place].string = String(formatNumToBig(Math.floor(thing.count * ratio), undefined, LONG));
      this.autoSetSprite(this.icons[place], getSmallItemPath(thing.id), undefined, false, true);
    });
  }
}

register(yield_card);
