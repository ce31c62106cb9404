import type { Children, Members, Slot, Sprite } from '../../../engine';
import { TimeRibbon } from '../../../kit/controls/time';
import { full, inFrame } from '../../../kit/full';
import type { rush_base_sys } from './rush_base_sys';

interface RushPageProps {
  ui: Pick<Members<rush_base_sys>, 'time'>;
  /** Of the picture at its head; a script may choose that. */
  height: number;
  picture?: string;
  sprite?: Slot<Sprite>;
  /** Who stands there, from its middle. */
  people?: Children;
  children: Children;
}

/** A page of a rush: how long it lasts, over a picture, and below what it is about. */
export const RushPage = ({ ui, height, picture, sprite, people, children }: RushPageProps) => (
  <node {...full}>
    <node width={664} height={height} top={16} centerX={0}>
      <sprite bind={sprite} frame={picture} sizeMode="custom" {...inFrame} />
      <node {...inFrame} clips>
        {people}
      </node>
      <node frame="frame-scene" {...full} />
      <TimeRibbon bind={ui.time} caption="倒计时" left={20} top={16} />
    </node>
    {children}
  </node>
);
