/*
 * Fills the dialog from its options and runs the callback that belongs to the pressed button.
 * `setOptions` has to come before a click, since the handlers read the options it keeps.
 */
import { Component, type Label, type Node, type RichText, register } from '../../engine';
import type { AlertOptions } from '../../mgrs/view_mgr';

/** The one dialog for questions, and for failures that must be seen. */
export class common_alert6_pop extends Component {
  txtTitle!: Label;
  rtDescribe!: RichText;
  btnSureRight!: Node;
  btnCancelLeft!: Node;
  btnSureMiddle!: Node;
  ndCloseBtn!: Node;
  txtSure!: Label[];
  txtCancel!: Label;

  private options: AlertOptions = {};

  setOptions(options: AlertOptions): void {
    this.options = options;
    // The defaults also clear what an earlier question left in the labels.
    const { title = '提示', describe = '', sureText = '确定', cancelText = '取消', oneButton = false } = options;
    this.txtTitle.string = title;
    this.rtDescribe.string = describe;
    this.txtCancel.string = cancelText;
    for (const label of this.txtSure) label.string = sureText;
    this.btnSureMiddle.active = oneButton;
    this.btnSureRight.active = this.btnCancelLeft.active = !oneButton;
    // Missing counts as shown; only an explicit false hides the cross.
    this.ndCloseBtn.active = options.showCloseBtn !== false;
  }

  onBtnSureClick(): void {
    // Closing comes first: a callback may ask its next question in this same dialog, and closing
    // afterwards would take that one away.
    this.close();
    this.options.sureCallback?.();
  }

  onBtnCancelClick(): void {
    this.close();
    this.options.cancelCallback?.();
  }

  /**
   * Runs neither callback, so leaving by the cross is not the same as cancelling.
   */
  onBtnCloseClick(): void {
    this.close();
  }

  private close(): void {
    kivra.ViewMgr.closeUI('common_alert6_pop');
  }
}

register(common_alert6_pop);
