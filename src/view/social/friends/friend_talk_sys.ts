import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { dataOf } from '../../../helpers/data';
import { view_base } from '../../view_base';
import type { writing_bar } from '../chat/writing_bar';
import type { friend_talk_unit } from './friend_talk_unit';

const SCROLL = { delay: 0.1, seconds: 0.3 };

/** What the player and somebody else have written to each other. */
export class friend_talk_sys extends view_base {
  lbTitle!: Label;
  svLines!: ScrollView<friend_talk_unit>;
  ndSilence!: Node;
  writing!: writing_bar;
  private roleId = 0;

  private readonly showLatest = () => this.svLines.scrollToBottom(SCROLL.seconds);

  override initData({ roleId }: { roleId: number }): void {
    this.roleId = roleId;
    const friend = dataOf(kivra.NewStore.getData('friendInfo').list, 'roleId', roleId);
    if (friend) this.lbTitle.string = friend.name;
  }

  override initWidget(): void {
    this.addStateLister(() => this.showLines(), 'MsgPMUpdate');
    this.addStateLister(() => kivra.ViewMgr.showTips('薄礼已送出'), 'MsgSendGiftRsp');
    this.showLines();
  }

  private showLines(): void {
    const lines = kivra.DataMgr.getDataInst('Chat').getPrivateChatData(this.roleId) ?? [];
    for (const line of lines) line.read = true;
    kivra.NewStore.triggerDesignListener('ReadFriendMsg');
    this.svLines.showItem(lines.toReversed());
    this.ndSilence.active = !lines.length;
    this.scheduleOnce(this.showLatest, SCROLL.delay);
  }

  didClickGift(): void {
    kivra.Net.request(Proto_MAP.Friend.MsgSendGiftReq, { roleId: this.roleId });
  }

  dickChatSend(): void {
    const { writing, roleId } = this;
    const msg = writing.read();
    if (!msg) return;
    writing.check(msg, nowChannel, () => {
      kivra.DataMgr.getDataInst('Chat').noteSentLine(roleId, msg);
      kivra.Net.request(Proto_MAP.Chat.MsgSendPMReq, { roleId, msg });
    });
  }
}

register(friend_talk_sys);
