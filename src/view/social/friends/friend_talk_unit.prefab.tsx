import { prefab } from '../../../engine';
import { ChatBubble } from '../../../kit/people/chat';
import { friend_talk_unit } from './friend_talk_unit';

export default prefab(friend_talk_unit, ui => <ChatBubble bind={ui.bubble} meet={ui.didClickName} />);
