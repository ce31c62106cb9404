import {
  type Button,
  type Label,
  type Node,
  type NodeProps,
  ref,
  type Slot,
  type Sprite,
  use,
  type WidgetProps,
} from '../../../engine';
import { type Click, TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { ENOUGH, look } from '../../../kit/text';
import type { cost_line } from '../../../kit/things/cost_line';
import { IconCosts } from '../../../kit/things/costs';
import { gem_cell } from './gem_cell';
import { growth_row } from './growth_row';

interface GrowthRowProps {
  bind: Slot<growth_row>;
  caption: string;
  /** On the button. */
  text?: string;
  role?: 'red' | 'jade';
  click: Click;
}

export const WIDTH = 704;
const LEFT = 24;
const LINE = { left: 108, height: 32 };
const BUTTON = { width: 206, height: 72, right: 14 };

const Light = ({ node, ...rest }: { node: Slot<Node> } & Pick<NodeProps, 'right' | 'top'>) => (
  <node node={node} frame="badge" right={-8} top={-8} {...rest} active={false} />
);

/** What a row of either kind shows and does. */
const partsOfRow = () => ({
  lbNow: ref<Label>(),
  lbNext: ref<Label>(),
  ndNext: ref(),
  ndCosts: ref(),
  costs: ref<cost_line>(),
  ndRaise: ref(),
  ndLight: ref(),
});

/** What a piece gains on one track, now and next, and what the next step costs. */
export const GrowthRow = ({ bind, caption, text = caption, role = 'jade', click }: GrowthRowProps) => {
  const parts = partsOfRow();
  return (
    <node frame="row" width={WIDTH} height={122}>
      {use(growth_row, { bind, ...parts })}
      <label {...look.heading} left={LEFT} centerY={0} string={caption} />
      <layout type="vertical" spacingY={8} left={LINE.left} centerY={0}>
        <layout type="horizontal" align="center" height={LINE.height}>
          <label {...look.note} string="当前  " />
          <label bind={parts.lbNow} {...look.value} />
        </layout>
        <layout node={parts.ndNext} type="horizontal" align="center" height={LINE.height}>
          <label {...look.note} string="下级  " />
          <label bind={parts.lbNext} {...look.value} color={ENOUGH} />
        </layout>
      </layout>
      <node node={parts.ndCosts} width={BUTTON.width} height={36} right={BUTTON.right} top={6}>
        <IconCosts bind={parts.costs} room={BUTTON.width} />
      </node>
      <TextButton node={parts.ndRaise} role={role} text={text} {...BUTTON} bottom={7} click={click}>
        <Light node={parts.ndLight} />
      </TextButton>
    </node>
  );
};

interface GemRowProps extends Pick<GrowthRowProps, 'bind' | 'click'> {
  total: Slot<Label>;
  cells: readonly Slot<gem_cell>[];
  /** Gets the place of the gem as a text. */
  choose: Click;
}

const CELL = { width: 112, height: 122, step: 117 };

/** The four gems of a piece; what is told beside them is about the chosen one. */
export const GemRow = ({ bind, total, cells, choose, click }: GemRowProps) => {
  const parts = partsOfRow();
  return (
    <node frame="row" width={WIDTH} height={186}>
      {use(growth_row, { bind, ...parts })}
      <label {...look.heading} left={LEFT} top={11} string="宝石" />
      <layout type="horizontal" align="center" {...LINE} top={14}>
        <label bind={total} {...look.note} />
        <label {...look.note} string=" 当前  " />
        <label bind={parts.lbNow} {...look.value} />
        <layout node={parts.ndNext} type="horizontal" align="center">
          <label {...look.note} string="    下级  " />
          <label bind={parts.lbNext} {...look.value} color={ENOUGH} />
        </layout>
      </layout>
      {cells.map((cell, place) => (
        <GemCell bind={cell} click={choose} data={String(place)} left={14 + place * CELL.step} />
      ))}
      <node node={parts.ndCosts} {...BUTTON} height={40} top={60}>
        <IconCosts bind={parts.costs} room={BUTTON.width} />
      </node>
      <TextButton node={parts.ndRaise} role="jade" text="升级" {...BUTTON} bottom={12} quick click={click}>
        <Light node={parts.ndLight} />
      </TextButton>
    </node>
  );
};

const GemCell = ({ bind, ...rest }: { bind: Slot<gem_cell> } & Omit<WidgetProps<Button>, 'bind'>) => {
  const [frame, gem] = [ref<Sprite>(), ref<Sprite>()];
  const [name, level] = [ref<Label>(), ref<Label>()];
  const light = ref();
  return (
    <button width={CELL.width} height={CELL.height} bottom={12} {...rest}>
      {use(gem_cell, { bind, spFrame: frame, spGem: gem, lbName: name, lbLevel: level, ndLight: light })}
      <sprite bind={frame} frame="panel-well" {...full} />
      <sprite bind={gem} sizeMode="custom" width={56} height={56} top={4} centerX={0} />
      <label bind={name} {...look.value} y={-13} />
      <label bind={level} {...look.note} fontSize={22} y={-39} />
      <Light node={light} right={-4} top={-4} />
    </button>
  );
};
