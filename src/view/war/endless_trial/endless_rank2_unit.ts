import type { Common } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { place_mark } from '../../../kit/people/place_mark';
import type { item_cell } from '../../../kit/things/item_cell';

const FLOORS = 1002864;
const MEDALS = 3;

/** Somebody's place in a ranking of the trial. */
export class endless_rank2_unit extends BaseComponent {
  spFrame!: Sprite;
  place!: place_mark;
  cell!: item_cell;
  lbName!: Label;
  lbFloors!: Label;

  initData(index: number, { head = 0, name = '', rankValue = [], rank }: Partial<Common.RankEntry>): void {
    this.spFrame.spriteFrame = frameByName(index < MEDALS ? 'row-on' : 'row');
    this.place.setPlace(rank || index + 1);
    this.cell.setItem({ id: head });
    this.lbName.string = name;
    this.lbFloors.string = i18n(FLOORS) + (rankValue[0] ?? 0);
  }
}

register(endless_rank2_unit);
