import type { Holder, Label, NodeProps, Slot, Sprite } from '../../engine';
import type { countdown } from '../controls/countdown';
import { TimeRibbon } from '../controls/time';
import { full, inFrame } from '../full';

/** What each banner shows, and the outline of its title. */
const THEMES = {
  gold: 0x7c3f14,
  spring: 0x12604e,
  lantern: 0x141a48,
  autumn: 0x7c2c1c,
  war: 0x2a1422,
  scholar: 0x24505c,
  treasure: 0x2a1858,
  newyear: 0x7c1414,
  clock: 0x1c5262,
};

interface BannerProps extends NodeProps, Holder {
  theme: keyof typeof THEMES;
  title: string;
  titleLabel?: Slot<Label>;
  /** Shows how long the page is there. */
  time?: Slot<countdown>;
}

/** The picture at the head of a page. A lower one shows the middle of its picture. */
export const Banner = ({
  theme,
  title,
  titleLabel,
  time,
  width = 664,
  height = 132,
  children,
  ...rest
}: BannerProps) => (
  <node width={width} height={height} {...rest}>
    <node {...inFrame} clips>
      <node frame={`banner-${theme}`} />
    </node>
    <node frame="frame-scene" {...full} />
    <label
      bind={titleLabel}
      left={30}
      centerY={time ? 26 : 0}
      font="title"
      bold
      fontSize={time ? 46 : 54}
      spacing={2}
      color="#fff8e2"
      outline={{ width: 5, color: THEMES[theme] }}
      string={title}
    />
    {time && <TimeRibbon bind={time} left={22} centerY={-28} />}
    {children}
  </node>
);

/** Outlines of a title, for what it stands before. */
const RIMS = { jade: 0x12604e, rust: 0x7c2c1c, bronze: 0x7c3f14 };

interface SceneHeadProps extends NodeProps, Holder {
  /** As large as the head, or a little more. */
  picture: string;
  /** For a script that changes them. */
  sprite?: Slot<Sprite>;
  titleLabel?: Slot<Label>;
  title?: string;
  rim: keyof typeof RIMS;
  time?: Slot<countdown>;
}

/** The same with a scene of its own, whose people stand to the right of the words. */
export const SceneHead = ({
  picture,
  sprite,
  title,
  titleLabel,
  rim,
  time,
  height = 200,
  children,
  ...rest
}: SceneHeadProps) => (
  <node width={664} height={height} {...rest}>
    <node {...inFrame} clips>
      <sprite bind={sprite} frame={picture} />
      {children}
    </node>
    <node frame="frame-scene" {...full} />
    <label
      bind={titleLabel}
      left={30}
      top={24}
      font="title"
      bold
      fontSize={54}
      spacing={2}
      color="#fff8e2"
      outline={{ width: 5, color: RIMS[rim] }}
      string={title}
    />
    {time && <TimeRibbon bind={time} left={22} top={106} />}
  </node>
);
