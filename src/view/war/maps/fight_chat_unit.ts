/*
 * Turns one chat entry into a line of rich text: the speaker, then the words, underlined and
 * clickable if the message names a city.
 */
import { playerText } from '../../../../content/schema/player_text';
import { BaseComponent } from '../../../core/component/base_component';
import type { RichTextEvents } from '../../../core/texts/rich_text_events';
import { type RichText, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { addRtClick, setTxtOutLine, speaker } from '../../../helpers/texts/markup';
import type { ChatEntry } from '../../../newReducers/social/chat/tabs';

/** Its lines are texts of the game. */
const SHARED = 11;

/** A line that somebody has said, over a map. */
export class fight_chat_unit extends BaseComponent {
  rtLine!: RichText;
  events!: RichTextEvents;

  initData(_index: number, { channel, msg }: ChatEntry): void {
    const { name = '', lv = 0, roleId, str = [], txtId = 0, cityId } = msg;
    // On the shared channel the message carries only the key of a text; elsewhere the first string
    // is used, or an empty one.
    const said = channel === SHARED ? i18n(txtId) : playerText(str[0] ?? '');
    const text = cityId ? addRtClick(`<u>${said}</u>`, 'clickCity') : said;
    this.rtLine.string = setTxtOutLine(speaker(name, lv) + text);
    // Set even when missing, so a line that is filled again does not keep the old ids.
    this.events.setTxtRoleId(roleId);
    this.events.setCityId(cityId);
  }
}

register(fight_chat_unit);
