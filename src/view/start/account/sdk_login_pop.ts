import { type Label, type Node, register } from '../../../engine';
import { getErrTxt } from '../../../helpers/data';
import { view_base } from '../../view_base';

const LOGIN = 37001;

/** Lets the player begin the login again. It goes when somebody has signed in. */
export class sdk_login_pop extends view_base {
  txtButton!: Label;
  ndCloseBtn!: Node;
  private login: (() => void) | undefined;

  override initData(callback?: () => void): void {
    this.login = callback;
  }

  override initWidget(): void {
    this.ndCloseBtn.active = false;
    this.txtButton.string = getErrTxt(LOGIN) || this.txtButton.string;
  }

  onBtnLoginClick(): void {
    this.login?.();
  }
}

register(sdk_login_pop);
