import { Component, frameByName, type Label, type Node, register, type Sprite } from '../../engine';
import { drawEach } from '../copies';
import { ENOUGH, SHORT } from '../text';

type Value = number | string;

interface Change {
  name: string;
  from: Value;
  to: Value;
  /** By how much; nothing when it stays the same. */
  by?: Value;
  isLess?: boolean;
}

/** What something is now, and what it will be. */
export class change_list extends Component {
  /** Copied for each line. */
  ndLine!: Node;

  setChanges(changes: readonly Change[]): void {
    drawEach(this.ndLine, change_line, changes, (line, change) => line.setChange(change));
  }
}

/** One line of such a list. */
export class change_line extends Component {
  lbName!: Label;
  lbFrom!: Label;
  lbTo!: Label;
  lbBy!: Label;
  spPlate!: Sprite;
  spArrow!: Sprite;

  setChange({ name, from, to, by, isLess = false }: Change): void {
    const { lbName, lbFrom, lbTo, lbBy, spPlate, spArrow } = this;
    const hasChanged = by !== undefined;
    lbName.string = name;
    lbFrom.string = String(from);
    lbTo.string = String(to);
    lbBy.string = String(by ?? '');
    lbBy.node.color = isLess ? SHORT : ENOUGH;
    spPlate.spriteFrame = frameByName(hasChanged && !isLess ? 'attr-up' : 'attr');
    spArrow.node.active = hasChanged;
    spArrow.spriteFrame = frameByName(isLess ? 'ico-down' : 'ico-up');
  }
}

register(change_list);
register(change_line);
