import { type Edit, type Node, type RichText, register, type TouchEvent } from '../../../engine';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import { type Preset, sendCommand } from './gm_presets';

/** The console for test commands. The server obeys them only for roles with that right. */
export class gm_sys extends view_base {
  edInput!: Edit;
  ndCommands!: Node;
  ndText!: Node;
  rtColors!: RichText;
  private isText = false;

  /** With `isText` it lists the colours of texts instead. */
  override initData({ isText = false } = {}): void {
    this.isText = isText;
  }

  override start(): void {
    this.ndCommands.active = !this.isText;
    this.ndText.active = this.isText;
    if (!this.isText) return;
    const colors = Object.entries(Config('color') ?? {});
    this.rtColors.string = colors.map(([key, { color }]) => `<color=${color}>${key}</color>`).join('<br/>');
  }

  clickBtn(_event: TouchEvent, preset: unknown): void {
    const { gmStr, run } = preset as Preset;
    if (gmStr) sendCommand(gmStr);
    else run?.(this.edInput.string);
  }

  didclickSendBtn(): void {
    if (this.edInput.string) sendCommand(this.edInput.string);
  }

  didclickCloseBtn(): void {
    this.close();
  }
}

register(gm_sys);
