import { Component, type Label, type Node, register } from '../../engine';
import { getQualityColor, setTxtItemColor } from '../../helpers/texts/colors';
import { Config } from '../../tables/config';
import type { item_cell } from './item_cell';

/** Where the name stands, and its size: over a text, or alone. */
const OVER_TEXT = { y: 24, fontSize: 34 };
const ALONE = { y: 0, fontSize: 36 };

/** The item that a popup is about. */
export class item_showcase extends Component {
  ndLight!: Node;
  cell!: item_cell;
  lbName!: Label;
  lbText!: Label;

  setItem(id: number, text = ''): void {
    this.cell.setItem({ id });
    this.ndLight.color = getQualityColor(Config('item')?.[id]?.quality);
    setTxtItemColor(this.lbName, { id });
    this.lbText.string = text;
    const { y, fontSize } = text ? OVER_TEXT : ALONE;
    this.lbName.node.y = y;
    this.lbName.fontSize = fontSize;
  }
}

register(item_showcase);
