/*
 * Shows whichever line the list hands it; a new line replaces the last one.
 */
import { Component, type Label, register } from '../../../engine';

/** A line of a page. */
export class common_webview_unit extends Component {
  txtContent!: Label;

  initData(_index: number, line: string): void {
    this.txtContent.string = line;
  }
}

register(common_webview_unit);
