/*
 * Fills a list row with an unplaced flag and passes its touches on to whoever made the row's data.
 */
import type { Common } from '../../../../content/made/messages';
import { Component, type Label, register, type TouchEvent } from '../../../engine';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { Config } from '../../../tables/config';
import { watchTouches } from './carrying';
import type { flag_lit_unit } from './flag_lit_unit';

interface FlagRow extends Common.Flag {
  /** Told of all that a finger does on the row. */
  clickBack(event: TouchEvent, flag: Common.Flag): void;
}

/** A war flag that stands nowhere yet. */
export class flag_left_unit extends Component {
  flag!: flag_lit_unit;
  lbName!: Label;
  private data!: FlagRow;

  override onLoad(): void {
    // Looks up the data at the moment of the touch, so a row that was filled again reports its
    // present flag. It needs initData() to have run before the first touch.
    watchTouches(this.node, event => this.data.clickBack(event, this.data));
  }

  initData(_index: number, data: FlagRow): void {
    this.data = data;
    this.flag.setData(data);
    setTxtItemColor(this.lbName, Config('flagshow')?.[data.id] ?? {});
  }
}

register(flag_left_unit);
