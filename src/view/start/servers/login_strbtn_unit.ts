import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register, type Sprite } from '../../../engine';

interface ButtonData {
  /** Of its picture; without one it shows its name. */
  icon?: string;
  name: string;
  click?: () => void;
}

/** A button on the login screen that leads to a text. */
export class login_strbtn_unit extends BaseComponent {
  spIcon!: Sprite;
  txtName!: Label;
  private click: (() => void) | undefined;

  setData({ icon, name, click }: ButtonData): void {
    this.click = click;
    this.txtName.string = icon ? '' : name;
    if (!icon) return;
    this.spIcon.sizeMode = 'raw';
    this.autoSetSprite(this.spIcon, `art/loginLogo/${icon}`);
  }

  onClick(): void {
    this.click?.();
  }
}

register(login_strbtn_unit);
