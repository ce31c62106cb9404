import { type NodeProps, ref, type Slot, use } from '../../../engine';
import { GearSlot, SHAPES, type SlotShape } from '../../../kit/heroes/gear';
import type { gear_slot } from '../../../kit/heroes/gear_slot';
import { card_item_unit } from './card_item_unit';

interface GearCellProps extends Omit<NodeProps, 'frame' | 'width' | 'height'> {
  bind: Slot<card_item_unit>;
  shape?: SlotShape;
}

/** A slot of a hero that acts by itself. The script tells it with `setData`. */
export const GearCell = ({ bind, shape = 'high', ...rest }: GearCellProps) => {
  const slot = ref<gear_slot>();
  return (
    <node {...SHAPES[shape].size} {...rest}>
      {use(card_item_unit, { bind, slot })}
      <GearSlot bind={slot} kind={1} text="" shape={shape} />
    </node>
  );
};
