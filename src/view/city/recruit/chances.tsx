/*
 * Lays out a row of cells, one for each quality place, with an item head on the left and two
 * labels beside it. The component makes one ref per place for heads, qualities and chances and
 * gives the lists to `chance_board`, which fills them; nothing here sets a text.
 */
import { type Label, type NodeProps, ref, use } from '../../../engine';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import type { item_cell } from '../../../kit/things/item_cell';
import { chance_board } from './chance_board';

/**
 * `step` runs from one cell's left edge to the next, so 6 stay free between cells. Five places
 * take 128 + 4 * 134 = 664 in width, four take 530.
 */
const CELL = { width: 128, height: 92, step: 134 };
const HEAD = 58;
const line = { left: 67, width: 56, height: 32, align: 'center', overflow: 'shrink' } as const;

interface ChancesProps extends NodeProps {
  isOfTroops?: boolean;
}

/** From red to green; no troops are green. */
const PLACES = [0, 1, 2, 3, 4];

/** What can come of a recruitment, and how often it does. */
export const Chances = ({ isOfTroops = false, ...rest }: ChancesProps) => {
  // Troops lose the first place, so their cell 0 stands for place 1.
  const places = isOfTroops ? PLACES.slice(1) : PLACES;
  const heads = places.map(() => ref<item_cell>());
  const [qualities, chances] = [places.map(() => ref<Label>()), places.map(() => ref<Label>())];
  return (
    <node width={CELL.width + (places.length - 1) * CELL.step} height={CELL.height} {...rest}>
      {use(chance_board, { heads, qualities, chances, isOfTroops })}
      {places.map((_, place) => (
        <node frame="row" left={place * CELL.step} width={CELL.width} height={CELL.height}>
          <ItemCell bind={heads[place]} size={HEAD} interactable={false} left={7} centerY={1} />
          <label bind={qualities[place]} {...line} centerY={18} {...look.note} fontSize={22} />
          <label bind={chances[place]} {...line} centerY={-15} {...look.value} />
        </node>
      ))}
    </node>
  );
};
