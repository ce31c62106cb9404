import { RichTextEvents } from '../../core/texts/rich_text_events';
import {
  Button,
  type Label,
  type Layout,
  type NodeProps,
  type RichText,
  ref,
  type Slot,
  Sprite,
  use,
} from '../../engine';
import type { Click } from '../button';
import { look } from '../text';
import { chat_bubble } from './chat_bubble';

/** Widest line of a text. */
const WIDEST = 484;
const LINE = 30;
const ICON = 42;

interface ChatBubbleProps extends Omit<NodeProps, 'height'> {
  bind: Slot<chat_bubble>;
  /** Shows who has spoken. */
  meet?: Click;
  /** Goes where a line with an icon leads. */
  follow?: Click;
}

/** A line of a chat: others on the left, the player on the right. The script gives it with `setLine`. */
export const ChatBubble = ({ bind, meet, follow, ...rest }: ChatBubbleProps) => {
  const [name, text, events] = [ref<Label>(), ref<RichText>(), ref<RichTextEvents>()];
  const [panel, bubble, link] = [ref<Layout>(), ref<Sprite>(), ref<Button>()];
  const [speaker, room, icon] = [ref(), ref(), ref<Sprite>()];
  return (
    <node width={644} height={80} {...rest}>
      {use(chat_bubble, {
        bind,
        lbName: name,
        pnlText: panel,
        spBubble: bubble,
        spIcon: icon,
        ndIcon: room,
        rtText: text,
        events,
        ndSpeaker: speaker,
        btnLink: link,
      })}
      <button node={speaker} zoom={1} click={meet} />
      <label bind={name} {...look.scene} fontSize={22} />
      <layout bind={panel} type="horizontal" spacingX={10} padTop={8} padBottom={10}>
        {use(Sprite, { bind: bubble })}
        {use(Button, { bind: link, click: follow, zoom: 1 })}
        <node node={room} width={ICON} height={LINE} active={false}>
          <sprite bind={icon} sizeMode="custom" width={ICON} height={ICON} />
        </node>
        <rich bind={text} {...look.body} fontSize={24} lineHeight={LINE} maxWidth={WIDEST}>
          {use(RichTextEvents, { bind: events })}
        </rich>
      </layout>
    </node>
  );
};
