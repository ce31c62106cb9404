import { type Label, ref, type Slot, type Sprite, use } from '../../engine';
import { fit_width } from '../fit_width';
import { look } from '../text';
import { ItemRow } from '../things/item';
import type { item_row } from '../things/item_row';
import { prize_row } from './prize_row';

const ROW = { width: 548, height: 104 };
/** Of the ribbon, short of its edges. */
const WORDS = 156;
const ITEMS = { size: 82, right: 20, centerY: 1 };

/** What some places bring, in a popup that lists the prizes. The script tells it with `setPrize`. */
export const PrizeRow = ({ bind }: { bind: Slot<prize_row> }) => {
  const [ribbon, medal, places, items] = [ref<Sprite>(), ref<Sprite>(), ref<Label>(), ref<item_row>()];
  return (
    <node frame="row" {...ROW}>
      {use(prize_row, { bind, spRibbon: ribbon, spMedal: medal, lbPlaces: places, items })}
      <sprite bind={ribbon} frame="prize-0" left={8} top={8}>
        <node x={-10}>
          {use(fit_width, { room: WORDS })}
          <layout type="horizontal" align="center" spacingX={8}>
            <sprite bind={medal} frame="medal-1" sizeMode="custom" width={54} height={64} />
            <label bind={places} {...look.heading} fontSize={28} />
          </layout>
        </node>
      </sprite>
      <ItemRow bind={items} {...ITEMS} />
    </node>
  );
};

interface OwnPrizeProps {
  rank: Slot<Label>;
  rewards: Slot<item_row>;
}

/** The player's own place, and what it brings: at the lower end of such a popup. */
export const OwnPrize = ({ rank, rewards }: OwnPrizeProps) => (
  <node frame="row-on" {...ROW} bottom={40} centerX={0}>
    <label {...look.note} left={24} centerY={20} string="我的名次" />
    <label bind={rank} left={24} centerY={-16} {...look.value} fontSize={28} />
    <ItemRow bind={rewards} {...ITEMS} />
  </node>
);
