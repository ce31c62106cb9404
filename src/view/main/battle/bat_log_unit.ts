import { Component, type RichText, register } from '../../../engine';

/** A line of the battle's log. */
export class bat_log_unit extends Component {
  rtLog!: RichText;

  initData(_index: number, text: string): void {
    this.rtLog.string = text;
  }
}

register(bat_log_unit);
