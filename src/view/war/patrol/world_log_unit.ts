import { Component, frameByName, type Label, type RichText, register, type Sprite } from '../../../engine';
import type { CellItem } from '../../../kit/things/item_cell';
import type { item_row } from '../../../kit/things/item_row';

interface LogLine {
  /** Only one kind is told. */
  showType: number;
  str: string;
  when?: string;
  gains?: readonly CellItem[];
  /** The player has come off worse. */
  isLost?: boolean;
}

/** The kind of line that is told as it stands. */
const TEXT = 5;

/** An entry of the patrol's log. */
export class world_log_unit extends Component {
  spMark!: Sprite;
  rtLine!: RichText;
  lbTime!: Label;
  gains!: item_row;

  initData(_index: number, { showType, str, when = '', gains = [], isLost }: LogLine): void {
    this.rtLine.string = showType === TEXT ? str : '';
    this.lbTime.string = when;
    this.gains.setItems(gains);
    this.spMark.spriteFrame = frameByName(isLost ? 'mark-lost' : 'mark-won');
  }
}

register(world_log_unit);
