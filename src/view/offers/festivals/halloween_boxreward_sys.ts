/*
 * Lists the great prizes of all floors, opened at the present one, and sends the player's choice.
 * The popup and its units share the prize objects: choose() changes the flag on them, and the
 * units read it again in showChoice.
 */
import { ACTIVITY } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { frameByName, register, type Sprite } from '../../../engine';
import { isEndAct } from '../../../helpers/ways/gates';
import type { CellItem } from '../../../kit/things/item_cell';
import { view_base } from '../../view_base';
import { type GreatPrize, halloween_boxreward_unit } from './halloween_boxreward_unit';

interface OpenData {
  /** The present floor. */
  status: number;
  /** The great prizes of each floor. */
  itemList: Record<number, CellItem[]>;
  endTime: number;
  showType?: number;
}

/** Lets the player choose the great prize of a floor, and shows those of all others. */
export class halloween_boxreward_sys extends view_base {
  spSigns!: Sprite[];
  svPrizes!: ScrollView<halloween_boxreward_unit>;
  /**
   * At most one prize has its flag set, and it is this one.
   */
  private chosen: GreatPrize | undefined;

  override initData({ status, itemList, showType = 1 }: OpenData): void {
    for (const sign of this.spSigns) sign.spriteFrame = frameByName(`festival-sign-${showType}`);
    const click = (prize: GreatPrize) => this.choose(prize);
    // Number keys come out in rising order, so the floors are listed from the lowest up.
    const prizes = Object.entries(itemList).flatMap(([floor, items]) =>
      items.map(
        (item, place): GreatPrize => ({ ...item, floor: Number(floor), status, pos: place + 1, choose: false, click }),
      ),
    );
    const first = prizes.findIndex(({ floor }) => floor === status);
    // The first prize of the present floor is chosen beforehand. If the floor has none, first is
    // -1, nothing is chosen and the list starts at the top.
    if (prizes[first]) this.choose(prizes[first]);
    this.svPrizes.showItem(prizes, Math.max(0, first));
  }

  private choose(prize: GreatPrize): void {
    if (this.chosen) this.chosen.choose = false;
    this.chosen = prize;
    prize.choose = true;
    // Units that are filled later need no call, as setData reads the flag itself.
    for (const unit of this.svPrizes.node.getComponentsInChildren(halloween_boxreward_unit)) unit.showChoice();
  }

  didClickSure(): void {
    if (!this.chosen || isEndAct(ACTIVITY.festivalBoxes)) return;
    // The place within its floor is enough, because units of other floors don't pass their clicks
    // on.
    kivra.Net.request(Proto_MAP.Activity.MsgGetOpenBoxRwdReq, { pos: this.chosen.pos });
    this.close();
  }
}

register(halloween_boxreward_sys);
