/*
 * Compares a trigram with its next star step and asks for that step. `initData` stores the piece,
 * then `show` fills both columns from the table and keeps the price, which the button handler
 * checks before it sends the request. The popup stays open after the click and closes when the bag
 * update arrives.
 */
import { type Label, register } from '../../../engine';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { shortAttribute } from '../../../helpers/things/attributes';
import { canAfford } from '../../../helpers/things/prices';
import { getItemDataAtStr, type RewardEntry } from '../../../helpers/things/rewards';
import type { star_row } from '../../../kit/heroes/star_row';
import type { cost_line } from '../../../kit/things/cost_line';
import type { item_cell } from '../../../kit/things/item_cell';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { Piece } from '../gear/piece_after';

/** A trigram as it is and with one more star, and what that costs. */
export class card_formationstar_pop extends view_base {
  /** The trigram as it is, and as it will be; so all below. */
  cells!: item_cell[];
  lbNames!: Label[];
  stars!: star_row[];
  attributes!: attribute_list[];
  costs!: cost_line;

  private piece!: Piece;
  private price: RewardEntry<number>[] = [];

  override initData({ item }: { item: Piece }): void {
    this.piece = item;
    this.show();
  }

  private show(): void {
    const { id } = this.piece;
    const { starupid, starupcost } = Config('trigram')?.[id] ?? {};
    // Place 0 is the trigram itself, place 1 the one `starupid` names. Without a next step the id
    // is used twice, so both columns show the same.
    for (const [place, each] of [id, starupid ?? id].entries()) {
      const { star, initial = [] } = Config('trigram')?.[each] ?? {};
      this.cells[place].setItem({ id: each });
      setTxtItemColor(this.lbNames[place], { id: each });
      this.stars[place].setStars(star);
      this.attributes[place].setAttributes(initial.map(attribute => shortAttribute(attribute)));
    }
    // Kept for `didClickStarBtn`, so the price checked is the price shown.
    this.price = getItemDataAtStr(starupcost, false);
    this.costs.setCosts(this.price);
  }

  override initWidget(): void {
    // The held piece is not read again, so a bag update closes the popup instead of redrawing it.
    this.addStateLister(() => this.close(), 'MsgArrangeBagUpdate');
  }

  didClickStarBtn(): void {
    // If the price cannot be met, nothing is sent and the popup stays as it is.
    if (!canAfford(this.price)) return;
    kivra.Net.request(Proto_MAP.Arrange.MsgStrengArrangeStarReq, { uid: this.piece.uid });
  }
}

register(card_formationstar_pop);
