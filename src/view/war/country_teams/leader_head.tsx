/*
 * Builds the head of a team's leader in two layers. `Head` only draws into the slots it is given,
 * while `LeaderHead` makes those slots, attaches the script that fills them and hands that script
 * out through `bind`. A row can thus place a head and call `setData` on it directly.
 */
import { type Label, type Node, type NodeProps, ref, type Slot, use } from '../../../engine';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import type { item_cell } from '../../../kit/things/item_cell';
import { fight_uphead_unit } from './fight_uphead_unit';

/**
 * `ndNobody` and `cell` lie at the same spot, and `setData` shows one of them at a time.
 */
interface HeadProps {
  parts: {
    readonly cell: Slot<item_cell>;
    readonly txtName: Slot<Label>;
    readonly ndNobody: Slot<Node>;
  };
}

/** A head with the name beside it. */
export const Head = ({ parts: { cell, txtName, ndNobody } }: HeadProps) => (
  <>
    <node node={ndNobody} frame="panel-well" width={98} height={98} active={false}>
      <label {...look.note} x={112} string="无武将" />
    </node>
    <ItemCell bind={cell} size={98} interactable={false} />
    <label bind={txtName} {...look.name} anchor={[0, 0.5]} x={74} />
  </>
);

interface LeaderHeadProps extends Pick<NodeProps, 'x' | 'y'> {
  bind: Slot<fight_uphead_unit>;
}

/** Whoever leads a team. The script gives him with `setData`. */
export const LeaderHead = ({ bind, ...rest }: LeaderHeadProps) => {
  // The same three refs go to the script and to `Head`, so `setData` changes the very nodes drawn
  // here.
  const parts = { cell: ref<item_cell>(), txtName: ref<Label>(), ndNobody: ref() };
  return (
    <node {...rest}>
      {use(fight_uphead_unit, { bind, ...parts })}
      <Head parts={parts} />
    </node>
  );
};
