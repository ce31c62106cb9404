import { RedPoint } from '../core/component/redpoint';
import type { VexaNumber } from '../core/texts/vexa_number';
import { type NodeProps, ref, type Slot, use } from '../engine';
import { Digits } from './digits';

const SIZE = 36;

interface BadgeProps extends Pick<NodeProps, 'right' | 'top'> {
  /** Key of the red point, mostly the id of a function button; 0 until the script sets one. */
  id: number;
  bind?: Slot<RedPoint>;
  /** Tells every number, also a 1. */
  counts?: boolean;
}

/** A red point on the upper right corner of what it stands in, while something there calls for the player. */
export const Badge = ({ id, bind, counts, right = -8, top = -8 }: BadgeProps) => {
  const point = ref();
  const number = ref<VexaNumber>();
  return (
    <node right={right} top={top} width={SIZE} height={SIZE}>
      {use(RedPoint, { bind, rpKey: id, rpNode: point, [counts ? 'rpVexaNumber' : 'rpNumber']: number })}
      <node node={point} frame="badge">
        <Digits bind={number} y={1} height={18} />
      </node>
    </node>
  );
};
