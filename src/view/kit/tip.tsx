import type { Node, Slot } from '../../engine';
import { look } from './text';

const HEIGHT = 72;

/** Floating texts: `tip` is copied for each, `content` stacks them upwards from its place. */
export const TipStack = ({ tip, content }: { tip: Slot<Node>; content: Slot<Node> }) => (
  <node>
    <layout node={content} type="vertical" spacingY={4} align="center" anchor={[0.5, 0]} />
    <node node={tip} width={1} height={HEIGHT}>
      <node name="ndTips" frame="tips" height={HEIGHT}>
        <rich name="rtText" {...look.scene} fontSize={26} align="center" maxWidth={0} string=" " />
      </node>
    </node>
  </node>
);
