import { playerText } from '../../../../content/schema/player_text';
import { BaseComponent } from '../../../core/component/base_component';
import { register } from '../../../engine';
import { broadstStringHandler } from '../../../helpers/texts/broadcasts';
import { withRank } from '../../../helpers/texts/colors';
import type { chat_bubble } from '../../../kit/people/chat_bubble';
import type { ChatEntry } from '../../../newReducers/social/chat/tabs';
import { Config } from '../../../tables/config';

/** Somebody shows a line-up. */
const SHARED = 11;

/** A line of the chat. */
export class common_chat_unit extends BaseComponent {
  bubble!: chat_bubble;
  private isInvitation = false;

  initData(_index: number, { channel, isAm, msg }: ChatEntry): void {
    const { bubble } = this;
    const { roleId, name = '', lv = 0, key } = msg;
    const level = Config('cardlevel')?.[lv];
    const isNotice = !channel && !isAm;
    if (!isNotice && !level) console.error('没有这个等级', lv);
    this.isInvitation = !!key;
    bubble.events.setTxtRoleId(roleId);
    bubble.events.setTxtSpeId(key);
    bubble.setLine({
      name: level && withRank(name, lv),
      quality: level?.color,
      text: msg.msg === undefined ? broadstStringHandler(msg, bubble.rtText) : playerText(msg.msg),
      kind: isNotice ? 'notice' : roleId === RoleId ? 'own' : 'other',
      icon: channel === SHARED ? 'icon-formation' : key ? 'ico-feast' : undefined,
    });
  }

  didClickName(): void {
    this.bubble.events.didClickName();
  }

  /** The whole line leads where its link does. */
  clickShare(): void {
    const { events } = this.bubble;
    if (this.isInvitation) events.shareBanquet();
    else events.clickShare();
  }
}

register(common_chat_unit);
