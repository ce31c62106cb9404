import { type Lit, light_ring } from '../../core/carousel/light_ring';
import { type Holder, type NodeProps, ref, type Slot, type Source, type Sprite, use } from '../../engine';
import { full } from '../full';
import { ItemCell } from '../things/item';
import type { item_cell } from '../things/item_cell';
import { prize_cell } from './prize_cell';

interface RingProps extends NodeProps, Holder {
  bind: Slot<light_ring>;
  /** The places in the order in which the light runs. */
  slots: readonly Source<Lit>[];
}

/** Prizes under a light. The script has it run with `runTo`; a tap on the ring skips the way. */
export const Ring = ({ bind, slots, children, ...rest }: RingProps) => {
  const cover = ref();
  return (
    <node {...rest}>
      {use(light_ring, { bind, slots, cover })}
      {children}
      <button node={cover} {...full} zoom={1} quick active={false} />
    </node>
  );
};

/** The light is so much larger than what it falls on. */
export const LIGHT = 30;

interface PrizeProps extends Omit<NodeProps, 'width' | 'height' | 'frame'> {
  bind: Slot<prize_cell>;
  size?: number;
  /** What it lies on; in the light it is the frame with "-on" behind its name. */
  seat?: string;
  seatY?: number;
  named?: boolean | 'dark';
  nameWidth?: number;
}

/** A prize at its place. The script gives it with `setData`. */
export const Prize = ({ bind, size = 92, seat, seatY = 0, named, nameWidth, ...rest }: PrizeProps) => {
  const [cell, light, place] = [ref<item_cell>(), ref(), ref<Sprite>()];
  return (
    <node width={size} height={size} {...rest}>
      {use(prize_cell, { bind, cell, ndLight: light, spSeat: seat ? place : undefined, seat })}
      {!!seat && <sprite bind={place} frame={seat} y={seatY} />}
      <node node={light} frame="select" width={size + LIGHT} height={size + LIGHT} active={false} />
      <ItemCell bind={cell} size={size} named={named} nameWidth={nameWidth} />
    </node>
  );
};
