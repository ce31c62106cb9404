import type { RisepassRow } from '../../../../content/tables/war/trials.rows';
import { Component, type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import type { item_row } from '../../../kit/things/item_row';

const PASS = 1001160;
const [NEXT, OTHERS] = ['#ffd56a', '#fff3d0'];
/** How far from the gate its drops begin; those of the next one stand behind the button, where there is less room. */
const DROPS = { usual: 130, next: 372, fitting: 2, small: 0.78 };

/** A pass on the road, and what its first victory brings. */
export class pass_gate extends Component {
  txtName!: Label;
  drops!: item_row;
  ndDrops!: Node;
  /** Of the road on which there is room: 1 for the right one. */
  side = 1;
  ndDone!: Node;
  /** The player stands before it, with the button to fight. */
  ndButton!: Node;

  /** `state`: how many passes it is ahead of the last one taken; 1 for the next, 0 and less for those taken. */
  setPass({ id, showdrop }: RisepassRow, ahead: number, isOver: boolean): void {
    const isNext = ahead === 1 && !isOver;
    this.txtName.string = i18n(PASS, id);
    this.txtName.node.color = isNext ? NEXT : OTHERS;
    const drops = getItemDataAtStr(showdrop);
    this.drops.setItems(drops);
    this.ndDrops.x = this.side * (isNext ? DROPS.next : DROPS.usual);
    this.ndDrops.scale = isNext && drops.length > DROPS.fitting ? DROPS.small : 1;
    this.ndDone.active = ahead <= 0;
    this.ndButton.active = isNext;
  }
}

register(pass_gate);
