import { placesText } from '../../../content/rules/terms';
import { Component, frameByName, type Label, register, type Sprite } from '../../engine';
import type { CellItem } from '../things/item_cell';
import type { item_row } from '../things/item_row';
import { showRank } from './medal';

/** What some places of a ranking bring. */
export class prize_row extends Component {
  /** In the colour of the medal. */
  spRibbon!: Sprite;
  spMedal!: Sprite;
  lbPlaces!: Label;
  items!: item_row;

  /** Who gets it: the first place and the last, of which the best have medals; or in words. */
  setPrize(places: readonly number[] | string, items: readonly CellItem[]): void {
    const [first = 0, last = 0] = typeof places === 'string' ? [] : places;
    const text = typeof places === 'string' ? places : placesText(first, last);
    const place = first === last ? first : 0;
    showRank(place, this.spMedal);
    this.spRibbon.spriteFrame = frameByName(`prize-${this.spMedal.node.active ? place : 0}`);
    this.lbPlaces.string = text;
    this.items.setItems(items);
  }
}

register(prize_row);
