import { type Label, type Layout, type NodeProps, type RichText, ref, type Slot, Sprite, use } from '../../engine';
import { look } from '../text';
import { chat_bubble } from './chat_bubble';

/** Widest line of a text. */
const WIDEST = 484;

interface ChatBubbleProps extends Omit<NodeProps, 'height'> {
  bind: Slot<chat_bubble>;
}

/** A line of a chat: others on the left, the player on the right. The script gives it with `setLine`. */
export const ChatBubble = ({ bind, ...rest }: ChatBubbleProps) => {
  const [name, text] = [ref<Label>(), ref<RichText>()];
  const [panel, bubble] = [ref<Layout>(), ref<Sprite>()];
  return (
    <node width={644} height={80} {...rest}>
      {use(chat_bubble, { bind, lbName: name, pnlText: panel, spBubble: bubble, rtText: text })}
      <label bind={name} {...look.scene} fontSize={22} />
      <layout bind={panel} type="horizontal" padTop={8} padBottom={10}>
        {use(Sprite, { bind: bubble })}
        <rich bind={text} {...look.body} fontSize={24} lineHeight={30} maxWidth={WIDEST} />
      </layout>
    </node>
  );
};
