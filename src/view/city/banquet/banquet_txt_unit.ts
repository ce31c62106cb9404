/*
 * Writes the line for one guest: name, level, hero and prestige, put into a text in that order.
 */
import type { Banquet } from '../../../../content/made/messages';
import { playerText } from '../../../../content/schema/player_text';
import { BaseComponent } from '../../../core/component/base_component';
import { type RichText, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getLevelColor } from '../../../helpers/texts/markup';
import { Config } from '../../../tables/config';

const GUEST = 1002343;

/** Says in a line who has come with which hero. */
export class banquet_txt_unit extends BaseComponent {
  rtLog!: RichText;

  initData(_index: number, guest: Banquet.Guest): void {
    this.setData(guest);
  }

  /**
   * The player's name passes through `playerText` because the label reads markup and the name was
   * not written by the game. A hero missing from `card` leaves an empty name, not "undefined".
   */
  setData({ roleName, lv, id, prestige }: Banquet.Guest): void {
    const hero = Config('card')?.[id]?.name ?? '';
    this.rtLog.string = i18n(GUEST, playerText(roleName), getLevelColor(lv), hero, prestige);
  }
}

register(banquet_txt_unit);
