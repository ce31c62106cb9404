import { type Holder, type NodeProps, type Slot, type Sprite, use } from '../../../engine';
import { breathing } from '../../../kit/scenery/breathing';

/** Of pictures of horses: the room below the feet. */
export const BELOW_HOOVES = 13;
/** Of a mat, against its horse. */
const MAT = 1.4;

interface HorseStandProps extends NodeProps, Holder {
  horse: Slot<Sprite>;
  /** Has the colour of its quality. */
  mat: Slot<Sprite>;
  size: number;
  /** To the left. */
  mirrored?: boolean;
  after?: number;
}

/** A horse on its mat, the hooves where the node is. */
export const HorseStand = ({ horse, mat, size, mirrored, after, children, ...rest }: HorseStandProps) => (
  <node {...rest}>
    <sprite bind={mat} frame="horse-mat-1" scale={MAT * size} />
    <sprite bind={horse} anchor={[0.5, 0]} y={-BELOW_HOOVES * size} scale={[mirrored ? -size : size, size]}>
      {use(breathing, { after })}
    </sprite>
    {children}
  </node>
);
