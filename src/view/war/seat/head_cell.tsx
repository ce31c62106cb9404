import { type NodeProps, ref, type Slot, type Sprite, use } from '../../../engine';
import { full } from '../../../kit/full';
import { fight_litpeo_unit } from './fight_litpeo_unit';

interface HeadCellProps extends NodeProps {
  bind: Slot<fight_litpeo_unit>;
  size: number;
  /** Of the frame: a quality. */
  quality?: number;
}

/** How much of the cell the head fills. */
const ROOM = 0.78;

/** Somebody's head in a frame, or an empty place. The script gives it with `show`. */
export const HeadCell = ({ bind, size, quality = 5, ...rest }: HeadCellProps) => {
  const [cell, head] = [ref(), ref<Sprite>()];
  return (
    <node width={size} height={size} {...rest}>
      {use(fight_litpeo_unit, { bind, ndCell: cell, spHead: head })}
      <node frame="panel-well" {...full} />
      <node node={cell} frame={`cell-${quality}`} {...full}>
        <sprite bind={head} sizeMode="custom" width={size * ROOM} height={size * ROOM} />
      </node>
    </node>
  );
};
