/*
 * Builds the chat strip below a map and hands its parts to `chat_bar`, which fills the lines,
 * shows the silence label when there are none, and opens the chat on a click.
 */
import { ref, use } from '../../../engine';
import { RoundIcon } from '../../../kit/button';
import { Few } from '../../../kit/list';
import type { row_grid } from '../../../kit/row_grid';
import { look } from '../../../kit/text';
import { LowerBar } from '../../../kit/window';
import { chat_bar } from './chat_bar';
import type { fight_chat_unit } from './fight_chat_unit';
import line from './fight_chat_unit.prefab';

/** Below a map: what was said last in a part of the chat, and the way there. */
export const ChatBar = ({ part, most }: { part: number; most?: number }) => {
  // Made anew for each strip, so that two of them do not share nodes.
  const [lines, chat, silence] = [ref<row_grid<fight_chat_unit>>(), ref(), ref()];
  return (
    <LowerBar>
      {use(chat_bar, { ndChat: chat, ndSilence: silence, lines, part, most })}
      <Few bind={lines} item={line} left={20} centerY={0} width={580} />
      <label node={silence} {...look.onDark} left={24} centerY={0} string="尚无消息" />
      <RoundIcon node={chat} icon="icon-chat" text="聊天" right={16} top={8} />
    </LowerBar>
  );
};
