import type { Chat } from '../../../../content/made/messages';
import { playerText } from '../../../../content/schema/player_text';
import { BaseComponent } from '../../../core/component/base_component';
import { register } from '../../../engine';
import type { chat_bubble } from '../../../kit/people/chat_bubble';

/** Qualities in whose colours both sides are named. */
const [OTHER, OWN] = [5, 2];

/** A private line. */
export class friend_talk_unit extends BaseComponent {
  bubble!: chat_bubble;

  initData(_index: number, { roleId, name, msg }: Chat.MsgPMUpdate): void {
    const isOwn = roleId === RoleId;
    this.bubble.events.setTxtRoleId(roleId);
    this.bubble.setLine({ name, quality: isOwn ? OWN : OTHER, text: playerText(msg), kind: isOwn ? 'own' : 'other' });
  }

  didClickName(): void {
    this.bubble.events.didClickName();
  }
}

register(friend_talk_unit);
