/*
 * Fills one entry of the log with its title, the icon of the item that such a banquet costs, and a
 * line per guest. The row then sets its own height from the number of guests, so rows of the list
 * differ in height.
 */
import type { Banquet } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import type { row_grid } from '../../../kit/row_grid';
import { Config } from '../../../tables/config';
import { SMALL } from './banquet_texts';
import type { banquet_txt_unit } from './banquet_txt_unit';

const TITLE = { small: 1002371, grand: 1002370 };
/** Of the title, and of each line below it. */
const [HEAD, LINE] = [86, 36];

/** A banquet that has been, with all who came. */
export class banquet_log_unit extends BaseComponent {
  spIcon!: Sprite;
  txtName!: Label;
  txtEmpty!: Node;
  vwPeoLog!: row_grid<banquet_txt_unit>;

  initData(_index: number, entry: Banquet.BanquetLog): void {
    this.setData(entry);
  }

  setData({ type, list = [] }: Banquet.BanquetLog): void {
    // The icon comes from the first item of `consume`, looked up by the kind of banquet.
    const [invitation] = getItemDataAtStr(Config('banquet')?.[type]?.consume);
    if (invitation) this.autoSetItemSprite(this.spIcon, invitation.id);
    this.txtName.string = i18n(type === SMALL ? TITLE.small : TITLE.grand);
    this.txtEmpty.active = !list.length;
    this.vwPeoLog.showItem(list);
    // At least one line is counted, as the note for no guests needs the room: 0 or 1 guests give
    // 86 + 36 = 122, 3 give 86 + 108 = 194.
    this.node.height = HEAD + LINE * Math.max(1, list.length);
  }
}

register(banquet_log_unit);
