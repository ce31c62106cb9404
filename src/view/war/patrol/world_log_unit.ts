import { Component, type RichText, register } from '../../../engine';

/** The kind of line that is told as it stands. */
const TEXT = 5;
const GAP = 34;

/** A line of the patrol's log. */
export class world_log_unit extends Component {
  rtLine!: RichText;

  initData(_index: number, { showType, str }: { showType: number; str: string }): void {
    this.rtLine.string = showType === TEXT ? str : '';
    this.node.height = this.rtLine.node.height + GAP;
  }
}

register(world_log_unit);
