import type { Node, Slot } from '../engine';
import { look } from './text';

const HEIGHT = 72;

interface TipStackProps {
  /** Copied for each text. */
  tip: Slot<Node>;
  /** Stacks them from its place upwards, or downwards. */
  content: Slot<Node>;
  down?: boolean;
}

/** Floating texts. */
export const TipStack = ({ tip, content, down }: TipStackProps) => (
  <node>
    <layout node={content} type="vertical" spacingY={4} align="center" anchor={[0.5, down ? 1 : 0]} />
    <node node={tip} width={1} height={HEIGHT}>
      <node name="ndTips" frame="tips" height={HEIGHT}>
        <rich name="rtText" {...look.scene} fontSize={26} align="center" maxWidth={0} string=" " />
      </node>
    </node>
  </node>
);
