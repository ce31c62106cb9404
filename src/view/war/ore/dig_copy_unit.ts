/*
 * Fills one card in the row of ore kinds, with its name, heap picture and yield, and changes the
 * frame for the kind that has been drawn.
 */
import { Component, frameByName, type Label, register, type Sprite } from '../../../engine';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { type OreKind, yieldOf } from './ores';

/** A kind of ore, lit when it has been drawn. */
export class dig_copy_unit extends Component {
  spRow!: Sprite;
  spHeap!: Sprite;
  txtName!: Label;
  txtThings!: Label[];
  txtCounts!: Label[];

  initData(_index: number, { digCfg, select }: { digCfg: OreKind; select: boolean }): void {
    const { id, name = '', quality } = digCfg;
    const things = yieldOf(digCfg);
    this.spRow.spriteFrame = frameByName(select ? 'row-on' : 'row');
    this.spHeap.spriteFrame = frameByName(`ore-heap-${id}`);
    setTxtItemColor(this.txtName, { name, quality });
    // Goes by the labels, not by the things: a kind with one thing gets empty texts in the second
    // line, and things beyond the labels aren't shown.
    this.txtThings.forEach((label, place) => {
      const [thing = '', count = ''] = things[place] ?? [];
      label.string = thing;
      this.txtCounts[place].string = count;
    });
  }
}

register(dig_copy_unit);
