import type { Holder, Label, Slot } from '../../../engine';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';

/** Of the picture at the head of a page. */
export const HEAD = { width: 684, height: 176, top: 12, centerX: 0 };

/** The house of the recruiters, at the head of a page. */
export const Hall = ({ children }: Holder) => <FramedScene picture="scene/recruit-hall" {...HEAD} front={children} />;

interface OwnedProps {
  /** Of the item. */
  icon: string;
  count: Slot<Label>;
}

/** How much the player has of what is spent on the page, over its head. */
export const Owned = ({ icon, count }: OwnedProps) => (
  <node frame="plate" left={26} top={56} width={312} height={64}>
    <node frame={`itemicon/${icon}`} left={18} centerY={2} width={46} height={46} />
    <label
      bind={count}
      x={22}
      y={2}
      width={206}
      height={40}
      align="center"
      overflow="shrink"
      {...look.plate}
      fontSize={26}
    />
  </node>
);
