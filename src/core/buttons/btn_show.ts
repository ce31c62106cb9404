import { Component, register } from '../../engine';
import { isButtonShow } from '../../helpers/ways/gates';

/** Shows its node only where the function's button is not hidden. */
export class BtnShow extends Component {
  static override readonly copied = ['btnId'];

  /** Row of `buttonsort`; 0: none. */
  btnId = 0;

  override onLoad(): void {
    if (this.btnId) this.node.active = isButtonShow(this.btnId);
  }
}

register(BtnShow);
