import { type Children, type Label, type NodeProps, ref, type Slot, use } from '../engine';
import { row_texts } from './row_texts';
import { look } from './text';

const GOLD = '#c79a5a';

interface HeadingProps extends Pick<NodeProps, 'x' | 'y' | 'top'> {
  text: string;
  width?: number;
}

/** Names a part of a page on silk, between two lines. */
export const Heading = ({ text, width = 560, ...rest }: HeadingProps) => {
  const line = (width - (text.length + 2) * look.heading.fontSize) / 2;
  return (
    <node width={width} height={40} {...rest}>
      <label {...look.heading} string={text} />
      <fill left={0} centerY={0} width={line} height={2} color={GOLD} />
      <fill right={0} centerY={0} width={line} height={2} color={GOLD} />
      <fill left={line} centerY={0} width={9} height={9} rotation={45} color={GOLD} />
      <fill right={line} centerY={0} width={9} height={9} rotation={45} color={GOLD} />
    </node>
  );
};

interface PanelProps extends NodeProps {
  heading?: string;
}

/** Silk for whatever is to be read. */
export const Panel = ({ heading, width = 696, children, ...rest }: PanelProps) => (
  <node frame="panel-silk" width={width} {...rest}>
    {heading !== undefined && <Heading text={heading} width={width - 80} top={20} />}
    {children}
  </node>
);

interface ListRowProps extends Omit<NodeProps, 'name'> {
  /** What stands at the left end, 100 high: an item's cell, a head. */
  cell: Children;
  name: Slot<Label>;
  facts?: Slot<Label>;
}

const TEXT = { left: 128, height: 40, overflow: 'shrink' } as const;
const END = 16;

/** A row of a list: a cell, a name over facts, and at the right end the children side by side. */
export const ListRow = ({ cell, name, facts, children, ...rest }: ListRowProps) => {
  const texts = [ref(), ref()];
  const end = ref();
  return (
    <node frame="row" width={660} height={124} {...rest}>
      {use(row_texts, { texts, ndEnd: end, left: TEXT.left, right: END })}
      <node left={12} centerY={1} width={100} height={100}>
        {cell}
      </node>
      <label node={texts[0]} bind={name} {...TEXT} centerY={22} {...look.name} />
      <label node={texts[1]} bind={facts} {...TEXT} centerY={-22} {...look.note} />
      <layout node={end} type="horizontal" align="center" spacingX={12} right={END} centerY={1}>
        {children}
      </layout>
    </node>
  );
};
