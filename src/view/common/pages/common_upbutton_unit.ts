import { type Node, register } from '../../../engine';
import { common_button_unit } from './common_button_unit';

/** A bar that lights the chosen button. Any button can be chosen, also one that was left out: that one comes back. */
export class common_upbutton_unit extends common_button_unit {
  protected override mayChoose(): boolean {
    return true;
  }

  protected override mark(button: Node, on: boolean): void {
    if (on) button.active = true;
    const light = button.find('ndLight');
    if (light) light.active = on;
  }
}

register(common_upbutton_unit);
