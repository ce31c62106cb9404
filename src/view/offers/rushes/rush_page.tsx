import type { Children, Members } from '../../../engine';
import { TimeRibbon } from '../../../kit/controls/time';
import { full } from '../../../kit/full';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import type { rush_base_sys } from './rush_base_sys';

interface RushPageProps extends Pick<Parameters<typeof FramedScene>[0], 'picture' | 'sprite' | 'front' | 'grows'> {
  ui: Pick<Members<rush_base_sys>, 'time'>;
  /** Of the picture at its head; a script may choose that. */
  height: number;
  /** Who stands there, from its middle. */
  people?: Children;
  children: Children;
}

/** A page of a rush: how long it lasts, over a picture, and below what it is about. */
export const RushPage = ({ ui, people, front, children, ...scene }: RushPageProps) => (
  <node {...full}>
    <FramedScene
      {...scene}
      width={652}
      top={22}
      centerX={0}
      front={
        <>
          <TimeRibbon bind={ui.time} caption="倒计时" left={14} top={10} />
          {front}
        </>
      }
    >
      {people}
    </FramedScene>
    {children}
  </node>
);
