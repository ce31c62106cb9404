/*
 * Switches between a hero's cell with his name and a panel for nobody, which a `cardId` of 0
 * stands for.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import type { item_cell } from '../../../kit/things/item_cell';
import { nameHero } from './name_hero';

/** Somebody who leads a team, or nobody. */
export class fight_uphead_unit extends BaseComponent {
  cell!: item_cell;
  txtName!: Label;
  ndNobody!: Node;

  setData(cardId: number): void {
    this.ndNobody.active = !cardId;
    this.cell.node.active = !!cardId;
    // Cleared before the return below, or an emptied head would keep the name of the hero shown
    // before.
    this.txtName.string = '';
    if (!cardId) return;
    this.cell.setItem({ id: cardId });
    nameHero(this.txtName, cardId);
  }
}

register(fight_uphead_unit);
