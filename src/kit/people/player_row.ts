import { Align, Component, frameByName, type Label, register, type Sprite } from '../../engine';
import { getLvName } from '../../helpers/texts/colors';
import { setOffStr } from '../../helpers/time';
import { ENOUGH, look } from '../text';
import type { item_cell } from '../things/item_cell';

interface RowPlayer {
  /** The hero whose head it is. */
  head: number;
  name: string;
  lv: number;
  /** When they were last there; 0 while they are. */
  lastlogout?: number;
  /** In place of that, such as a request or their power. */
  note?: string;
}

/** Where name and level stand: above a third line, or alone. */
const [ABOVE, ALONE] = [
  [33, 0],
  [20, -20],
];

/** Somebody else in a list. */
export class player_row extends Component {
  cell!: item_cell;
  lbName!: Label;
  lbLevel!: Label;
  lbNote!: Label;
  spState!: Sprite;

  setPlayer({ head, name, lv, lastlogout, note }: RowPlayer): void {
    const { lbNote } = this;
    this.cell.setItem({ id: head });
    this.lbName.string = name;
    this.lbLevel.string = getLvName(lv);
    const showsState = note === undefined && lastlogout !== undefined;
    this.spState.node.active = showsState;
    this.spState.spriteFrame = frameByName(lastlogout ? 'dot-off' : 'dot-on');
    lbNote.string = note ?? (showsState ? (setOffStr(lastlogout) ?? '') : '');
    lbNote.node.color = showsState && !lastlogout ? ENOUGH : look.note.color;
    const places = lbNote.string ? ABOVE : ALONE;
    [this.lbName, this.lbLevel].forEach(({ node }, line) => {
      const align = node.getComponent(Align) as Align;
      align.centerY = places[line];
      align.arrange();
    });
  }
}

register(player_row);
