import { Component, type RichText, register } from '../../../engine';
import { setTxtOutLine } from '../../../helpers/texts/markup';
import { type LogEntry, lineOf } from './log_lines';

/** What has happened at a trial, in a line or two. */
export class city_log_unit extends Component {
  rtContent!: RichText;

  initData(_index: number, entry: LogEntry): void {
    this.rtContent.string = setTxtOutLine(lineOf(entry));
  }
}

register(city_log_unit);
