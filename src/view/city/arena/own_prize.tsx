import type { Label, Slot } from '../../../engine';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import type { item_row } from '../../../kit/things/item_row';

interface OwnPrizeProps {
  rank: Slot<Label>;
  rewards: Slot<item_row>;
}

/** The player's own place, and what it brings: at the lower end of a popup that lists the prizes. */
export const OwnPrize = ({ rank, rewards }: OwnPrizeProps) => (
  <node frame="row-on" width={548} height={104} bottom={40} centerX={0}>
    <label {...look.note} left={24} centerY={20} string="我的名次" />
    <label bind={rank} left={24} centerY={-16} {...look.value} fontSize={28} />
    <ItemRow bind={rewards} size={82} right={20} centerY={1} />
  </node>
);
