import { Component, type RichText, register } from '../../../engine';
import { setTxtOutLine } from '../../../helpers/texts/markup';
import { type LogEntry, lineOf } from './log_lines';

/** Between a line and the next one. */
const GAP = 34;

/** What has happened at a trial, in a line or two. */
export class city_log_unit extends Component {
  rtContent!: RichText;

  initData(_index: number, entry: LogEntry): void {
    this.rtContent.string = setTxtOutLine(lineOf(entry));
    this.node.height = this.rtContent.node.height + GAP;
  }
}

register(city_log_unit);
