import type { Holder, Label, Slot } from '../../../engine';
import { full, inFrame } from '../../../kit/full';
import { look } from '../../../kit/text';

export const HEAD = { width: 692, height: 184, top: 8, centerX: 0 };

/** The house of the recruiters, at the head of a page. */
export const Hall = ({ children }: Holder) => (
  <node {...HEAD}>
    <sprite frame="scene/recruit-hall" {...inFrame} />
    <sprite frame="frame-scene" {...full} />
    {children}
  </node>
);

interface OwnedProps {
  /** Of the item. */
  icon: string;
  count: Slot<Label>;
}

/** How much the player has of what is spent on the page, over its head. */
export const Owned = ({ icon, count }: OwnedProps) => (
  <node frame="plate" left={30} centerY={0} width={312} height={64}>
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
