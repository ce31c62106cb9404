import type { Label, NodeProps, Slot } from '../../engine';
import { look } from '../../kit/text';

interface TalkBubbleProps extends NodeProps {
  label: Slot<Label>;
}

/** Words over the head of somebody on a map. */
export const TalkBubble = ({ label, ...rest }: TalkBubbleProps) => (
  <node {...rest}>
    <layout type="horizontal" align="center" frame="city-talk" padLeft={20} padRight={20} padTop={4} padBottom={8}>
      <label bind={label} {...look.value} fontSize={22} />
    </layout>
    <node frame="city-talk-tail" y={-24} />
  </node>
);
