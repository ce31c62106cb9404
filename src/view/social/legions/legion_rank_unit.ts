import type { Alliance } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, register, type Sprite } from '../../../engine';
import { capacityOf } from '../../../helpers/ways/legions';
import type { place_mark } from '../../../kit/people/place_mark';
import { look, SHORT } from '../../../kit/text';
import { role } from './legions';

/** A legion among all others. */
export class legion_rank_unit extends BaseComponent {
  spRow!: Sprite;
  place!: place_mark;
  lbName!: Label;
  lbLevel!: Label;
  lbMembers!: Label;

  initData(index: number, legion: Alliance.Legion): void {
    const { id, name, lv, num } = legion;
    const capacity = capacityOf(legion);
    this.spRow.spriteFrame = frameByName(id === role().getRoleData()?.aid ? 'row-on' : 'row');
    this.place.setPlace(index + 1);
    this.lbName.string = name;
    this.lbLevel.string = String(lv);
    this.lbMembers.string = `${num}/${capacity}`;
    this.lbMembers.node.color = num < capacity ? look.value.color : SHORT;
  }
}

register(legion_rank_unit);
