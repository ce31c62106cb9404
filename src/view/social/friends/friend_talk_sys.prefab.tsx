/*
 * Lays out the window of a private chat: the lines on their ground, a picture for when there are
 * none, the writing bar below and a gift button in the corner.
 */
import { prefab } from '../../../engine';
import { Press } from '../../../kit/button';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Window } from '../../../kit/window';
import { Ground, lines, Writing } from '../chat/writing';
import { friend_talk_sys } from './friend_talk_sys';
import line from './friend_talk_unit.prefab';

/**
 * `lines` ends the list 140 above the lower edge, 12 above the end of the ground.
 */
export default prefab(friend_talk_sys, ui => (
  <Window
    view={ui}
    title="私聊"
    titleLabel={ui.lbTitle}
    corner={
      <Press frame="btn-round" right={8} top={2} width={80} height={80} click={ui.didClickGift}>
        <node frame="mail-gift" y={3} width={56} height={56} />
      </Press>
    }
  >
    <Ground top={14} />
    <List bind={ui.svLines} item={line} {...lines} top={36} />
    <Empty node={ui.ndSilence} picture="goose" text="见字如面，不妨先问声好" active={false} />
    <Writing bind={ui.writing} send={ui.dickChatSend} />
  </Window>
));
