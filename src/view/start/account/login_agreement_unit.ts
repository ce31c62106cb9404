/*
 * Holds one line of a longer text in a rich text and passes an address from it to the SDK manager.
 */
import { Component, type RichText, register } from '../../../engine';

/** A line of an agreement. */
export class login_agreement_unit extends Component {
  static override readonly links = ['openUrl'];

  rtLine!: RichText;
  index = 0;

  initData(index: number, line: string): void {
    this.index = index;
    this.rtLine.string = line;
  }

  /**
   * The address arrives as the second argument, after the event.
   */
  openUrl(_event: unknown, address: string): void {
    const page = { url: address, isText: true };
    kivra.SdkMgr.openUrl(page);
  }
}

register(login_agreement_unit);
