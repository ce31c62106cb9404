/*
 * One line of the chat: a bubble whose two handlers lead into the view.
 */
import { prefab } from '../../../engine';
import { ChatBubble } from '../../../kit/people/chat';
import { common_chat_unit } from './common_chat_unit';

export default prefab(common_chat_unit, ui => (
  <ChatBubble bind={ui.bubble} meet={ui.didClickName} follow={ui.clickShare} />
));
