import { Component, frameByName, type Label, register, type Sprite, type TouchEvent } from '../../../engine';
import { Config } from '../../../tables/config';
import { watchTouches } from './carrying';

/** The word at the end of every flag's name, which its cloth has no room for. */
const FLAG = /旗$/;

/** A war flag, or the frame that waits for one. */
export class flag_lit_unit extends Component {
  spFlag!: Sprite;
  lbName!: Label;
  /** Where it stands, from 0. */
  place = 0;
  id = 0;
  private touched: ((event: TouchEvent, flag: this) => void) | undefined;

  override onLoad(): void {
    watchTouches(this.node, event => {
      if (this.id) this.touched?.(event, this);
    });
  }

  setData(flag: { id: number } | undefined, touched?: (event: TouchEvent, flag: this) => void): void {
    this.id = flag?.id ?? 0;
    this.touched = touched;
    const { name = '', bg = 'none' } = Config('flagshow')?.[this.id] ?? {};
    this.spFlag.spriteFrame = frameByName(`flag-${bg}`);
    this.lbName.string = [...name.replace(FLAG, '')].join('\n');
  }
}

register(flag_lit_unit);
