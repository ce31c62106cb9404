import { type Holder, type Label, type NodeProps, ref, type Slot, type Source, type Sprite, use } from '../../engine';
import { row_texts } from '../row_texts';
import { look } from '../text';
import { ItemCell } from '../things/item';
import type { item_cell } from '../things/item_cell';
import { player_row } from './player_row';

interface PlayerRowProps extends NodeProps, Holder {
  bind: Slot<player_row>;
  /** Shows who it is. */
  click?: Source<() => void>;
}

const TEXT = { left: 130, height: 36, overflow: 'shrink' } as const;
const END = 14;

/** Another player: head, name, level and whether they are there. Children, mostly buttons, stand at the right end. */
export const PlayerRow = ({ bind, click, children, ...rest }: PlayerRowProps) => {
  const cell = ref<item_cell>();
  const [name, level, note] = [ref<Label>(), ref<Label>(), ref<Label>()];
  const [nameLine, levelLine, end] = [ref(), ref(), ref()];
  const state = ref<Sprite>();
  return (
    <button frame="row" width={644} height={124} zoom={1} click={click} {...rest}>
      {use(player_row, { bind, cell, lbName: name, lbLevel: level, lbNote: note, spState: state })}
      {use(row_texts, { texts: [nameLine, levelLine], ndEnd: end, left: TEXT.left, right: END })}
      <ItemCell bind={cell} size={100} left={13} centerY={1} click={click} />
      <label node={nameLine} bind={name} {...TEXT} centerY={33} {...look.name} />
      <label node={levelLine} bind={level} {...TEXT} centerY={0} {...look.note} fontSize={23} />
      <layout type="horizontal" align="center" spacingX={6} left={TEXT.left} centerY={-32}>
        <sprite bind={state} frame="dot-on" />
        <label bind={note} {...look.note} fontSize={22} />
      </layout>
      <layout node={end} type="horizontal" align="center" spacingX={8} right={END} centerY={1}>
        {children}
      </layout>
    </button>
  );
};
