import type { Children, Label, NodeProps, Slot } from '../../engine';
import type { countdown } from '../controls/countdown';
import { TimeRibbon } from '../controls/time';
import { full } from '../full';
import { FramedScene } from '../scenery/framed_scene';

/** Of the picture, inside its frame. */
const WIDTH = 652;
const TITLE = { font: 'title', bold: true, fontSize: 54, spacing: 2, color: '#fff8e2' } as const;

/** The outline of a title for each picture. */
const THEMES = { gold: 0x7c3f14, spring: 0x12604e, scholar: 0x24505c, clock: 0x1c5262 };

interface BannerProps extends NodeProps {
  theme: keyof typeof THEMES;
  title: string;
  /** Shows how long the page is there. */
  time?: Slot<countdown>;
  /** Who looks out of the picture, from its edges. */
  guest?: Children;
}

/** The low picture at the head of a page, with the title at its left. */
export const Banner = ({ theme, title, time, guest, ...rest }: BannerProps) => (
  <FramedScene
    picture={`scene/welfare-${theme}`}
    width={WIDTH}
    height={120}
    front={
      <>
        {guest && (
          <node {...full} clips>
            {guest}
          </node>
        )}
        <label
          left={24}
          centerY={time ? 26 : 0}
          {...TITLE}
          fontSize={time ? 46 : 54}
          outline={{ width: 5, color: THEMES[theme] }}
          string={title}
        />
        {time && <TimeRibbon bind={time} left={16} centerY={-28} />}
      </>
    }
    {...rest}
  />
);

/** Outlines of a title, for what it stands before. */
const RIMS = { jade: 0x12604e, rust: 0x7c2c1c, bronze: 0x7c3f14 };

interface SceneHeadProps extends Omit<Parameters<typeof FramedScene>[0], 'front' | 'places'> {
  titleLabel?: Slot<Label>;
  title?: string;
  rim: keyof typeof RIMS;
  time?: Slot<countdown>;
}

/** The same with a place of its own, whose people stand to the right of the words. */
export const SceneHead = ({ title, titleLabel, rim, time, ...rest }: SceneHeadProps) => (
  <FramedScene
    width={WIDTH}
    height={188}
    front={
      <>
        <label
          bind={titleLabel}
          left={24}
          top={18}
          {...TITLE}
          outline={{ width: 5, color: RIMS[rim] }}
          string={title}
        />
        {time && <TimeRibbon bind={time} left={16} top={100} />}
      </>
    }
    {...rest}
  />
);
