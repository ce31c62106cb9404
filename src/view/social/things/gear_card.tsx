import type { Children, Members } from '../../../engine';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import type { base_bag_unit } from './base_bag_unit';

type Parts = Members<base_bag_unit>;

/** Beside the cell. */
export const line = { left: 114, width: 150, height: 32, overflow: 'shrink' } as const;

/** On the corner of what came lately. */
const NewMark = ({ ui }: { ui: Parts }) => (
  <node node={ui.ndNew} frame="slot-badge" left={-8} top={-8} width={44} height={32} active={false}>
    <label y={1} {...look.count} string="新" />
  </node>
);

/** A box to tick, easier to hit than it looks. */
export const TickBox = ({ ui }: { ui: Parts }) => (
  <button node={ui.ndArrow} right={0} top={0} width={72} height={72} active={false} click={ui.didClickArrow}>
    <node frame="check" width={44} height={44} />
    <node node={ui.ndTick} frame="check-on" width={44} height={44} active={false} />
  </button>
);

/** A thing among five in a row, with its name below. */
export const Tile = ({ ui, children }: { ui: Parts; children?: Children }) => (
  <button width={126} height={159} zoom={1} click={ui.didClick}>
    <node node={ui.ndLight} frame="row-on" {...full} active={false}>
      <node frame="select" y={20} width={140} height={140} />
    </node>
    <ItemCell bind={ui.cell} named size={112} y={20} click={ui.didClick}>
      {children}
      <NewMark ui={ui} />
    </ItemCell>
    <TickBox ui={ui} />
  </button>
);

/** A piece of gear beside another one: a cell, a name, and what follows. */
export const GearCard = ({ ui, height = 120, children }: { ui: Parts; height?: number; children?: Children }) => (
  <button frame="row" width={322} height={height} zoom={1} click={ui.didClick}>
    <node node={ui.ndLight} frame="row-on" {...full} active={false} />
    <ItemCell bind={ui.cell} size={92} left={13} top={13} click={ui.didClick}>
      <NewMark ui={ui} />
    </ItemCell>
    <label bind={ui.lbName} {...line} top={12} {...look.value} fontSize={26} />
    {children}
    <TickBox ui={ui} />
  </button>
);
