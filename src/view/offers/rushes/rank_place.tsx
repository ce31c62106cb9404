/*
 * Draws a place of a rush ranking: its range, the medal and player who holds it, and two groups of
 * prizes with a line between. It decides nothing about the ranking itself, but binds the slots in
 * `ui`, which a script fills and switches on or off. `isFirst` changes sizes and positions alone,
 * not which parts there are.
 */
import type { Label, Node, Slot, Sprite } from '../../../engine';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { ItemCell, ItemRow } from '../../../kit/things/item';
import type { item_cell } from '../../../kit/things/item_cell';
import type { item_row } from '../../../kit/things/item_row';

const FACT = { ...look.value, fontSize: 22 };
/**
 * Names and values can be of any length, so they shrink to the width they are given instead of
 * running into the prizes.
 */
const line = { height: 30, overflow: 'shrink' } as const;

interface FactProps {
  caption?: Slot<Label>;
  text?: string;
  value: Slot<Label>;
  y: number;
  width: number;
  color?: string;
}

/**
 * Room kept for the caption. The value gets the rest: 140 of a width of 190, or 186 of 236.
 */
const CAPTION = 50;

/**
 * The caption is either fixed through `text`, as for the legion, or bound through `caption` for a
 * script to fill, as for the fact that differs from rush to rush.
 */
const Fact = ({ caption, text, value, y, width, color = FACT.color }: FactProps) => (
  <node left={0} y={y} width={width} height={30}>
    <label bind={caption} left={0} centerY={0} {...look.note} fontSize={22} string={text} />
    <label bind={value} left={CAPTION} centerY={0} width={width - CAPTION} {...line} {...FACT} color={color} />
  </node>
);

/** The parts of `rush_rank_unit`. */
interface RankPlaceProps {
  ui: Record<'spFrame' | 'spMedal', Slot<Sprite>> &
    Record<'lbRange' | 'lbName' | 'lbLegion' | 'lbFact' | 'lbValue', Slot<Label>> &
    Record<'ndPlayer' | 'ndFacts' | 'ndLine', Slot<Node>> & {
      head: Slot<item_cell>;
      /**
       * Group 0 stands left of the line, group 1 right of it.
       */
      prizes: { readonly [group: number]: Slot<item_row> };
    };
  isFirst?: boolean;
}

/** What a place shows. The first has more room, for whoever holds it stands in the picture above. */
export const RankPlace = ({ ui, isFirst }: RankPlaceProps) => {
  const cell = isFirst ? 70 : 64;
  // Left edge and width of the name and facts. The head reaches from 67 to 147, so 157 leaves a
  // gap of 10 after it. In the first place the text starts at 96, where the head would be, so the
  // two cannot be shown together there.
  const [left, width] = isFirst ? [96, 236] : [157, 190];
  return (
    <node {...full}>
      <sprite bind={ui.spFrame} frame="row" {...full} />
      <label bind={ui.lbRange} left={32} centerY={0} {...look.heading} />
      <node node={ui.ndPlayer} {...full}>
        <node left={isFirst ? 47 : 35} centerY={0} width={0}>
          <sprite bind={ui.spMedal} sizeMode="custom" width={isFirst ? 66 : 50} height={isFirst ? 78 : 58} />
        </node>
        <ItemCell bind={ui.head} size={80} left={67} centerY={0} />
        <node left={left} width={width} top={0} bottom={0}>
          <label bind={ui.lbName} left={0} y={30} width={width} {...line} {...look.value} fontSize={26} height={34} />
          <node node={ui.ndFacts} {...full}>
            <Fact text="军团" value={ui.lbLegion} y={0} width={width} />
            <Fact caption={ui.lbFact} value={ui.lbValue} y={-29} width={width} color={look.heading.color} />
          </node>
        </node>
      </node>
      <layout type="horizontal" align="center" spacingX={8} right={12} centerY={0}>
        <ItemRow bind={ui.prizes[0]} size={cell} spacingX={6} />
        <fill node={ui.ndLine} width={2} height={cell} color="#c9ab78" />
        <ItemRow bind={ui.prizes[1]} size={cell} spacingX={6} />
      </layout>
    </node>
  );
};
