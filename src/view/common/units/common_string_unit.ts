/*
 * Shows a string with markup, aligned left unless `txtMid` is set. Both are written on each call,
 * so nothing stays from an earlier row.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { type RichText, register } from '../../../engine';

/** One line of text with markup. */
export class common_string_unit extends BaseComponent {
  rtString!: RichText;

  initData(_index: number, { str, txtMid = false }: { str: string; txtMid?: boolean }): void {
    this.rtString.align = txtMid ? 'center' : 'left';
    this.rtString.string = str;
  }
}

register(common_string_unit);
