/*
 * Builds the place for a trigram in two layers: `TrigramFace` has the item and its name, and
 * `TrigramCell` puts that face into a button with the slot's frame, sign and light. The item and
 * the light start hidden; `card_formation_unit` switches the item, and whoever holds `light`
 * switches the light.
 */
import { Block, type Button, type Label, type Node, ref, type Slot, use, type WidgetProps } from '../../../engine';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import type { item_cell } from '../../../kit/things/item_cell';
import { card_formation_unit } from './card_formation_unit';

/**
 * The name hangs from it: its label sits at -106 / 2 - 22 = -75, below the square.
 */
export const SIZE = 106;

interface TrigramFaceProps {
  parts: { readonly ndItem: Slot<Node>; readonly cell: Slot<item_cell>; readonly lbName: Slot<Label> };
}

/** The trigram in its frame, and its name below. */
export const TrigramFace = ({ parts: { ndItem, cell, lbName } }: TrigramFaceProps) => (
  <>
    <node node={ndItem} {...full} active={false}>
      <ItemCell bind={cell} size={SIZE} interactable={false} />
    </node>
    <label bind={lbName} y={-SIZE / 2 - 22} {...look.scene} fontSize={25}>
      {use(Block)}
    </label>
  </>
);

/**
 * The button's own `bind` is left out because here `bind` gives the script and not the button.
 */
interface TrigramCellProps extends Omit<WidgetProps<Button>, 'bind'> {
  bind: Slot<card_formation_unit>;
  /** From 1: its sign shows while it is empty. */
  slot: number;
  light: Slot<Node>;
}

/** A place for a trigram. The script tells it with `initData`. */
export const TrigramCell = ({ bind, slot, light, ...rest }: TrigramCellProps) => {
  // The script and the face get the same refs, so what the script fills is what the face draws.
  const parts = { ndItem: ref(), cell: ref<item_cell>(), lbName: ref<Label>() };
  return (
    <button width={SIZE} height={SIZE} {...rest}>
      {use(card_formation_unit, { bind, ...parts })}
      <node frame="trigram-slot" {...full}>
        <node frame={`sign-${slot}`} />
      </node>
      <TrigramFace parts={parts} />
      <node node={light} frame="badge" right={-8} top={-8} active={false} />
    </button>
  );
};
