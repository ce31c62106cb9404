import {
  type Children,
  type Holder,
  type Label,
  type NodeProps,
  ref,
  type Slot,
  use,
  type WidgetProps,
} from '../engine';
import { row_texts } from './row_texts';
import { look } from './text';

interface HeadingProps extends Pick<NodeProps, 'node' | 'x' | 'y' | 'top'> {
  /** Where the script gives it, the lines beside it have a length of their own. */
  text?: string;
  label?: Slot<Label>;
  width?: number;
}

const LINE = 90;

/** Names a part of a page on silk, between two lines. */
export const Heading = ({ text, label, width = 560, ...rest }: HeadingProps) => {
  const line = {
    frame: 'rule',
    height: 20,
    width: text ? (width - (text.length + 1) * look.heading.fontSize) / 2 : LINE,
  };
  return (
    <layout type="horizontal" align="center" spacingX={15} {...rest}>
      <node {...line} />
      <label {...look.heading} string={text} bind={label} />
      <node {...line} scale={[-1, 1]} />
    </layout>
  );
};

interface PlateProps extends NodeProps, Pick<WidgetProps<Label>, 'font'> {
  text?: string;
  label?: Slot<Label>;
  fontSize?: number;
  width: number;
}

/** A title or a name over a scene. */
export const Plate = ({
  text,
  label,
  width,
  font = look.plate.font,
  fontSize = look.plate.fontSize,
  ...rest
}: PlateProps) => (
  <node frame="plate" width={width} {...rest}>
    <label
      {...look.plate}
      font={font}
      fontSize={fontSize}
      bind={label}
      string={text}
      y={3}
      width={width - 54}
      height={1.4 * fontSize}
      align="center"
      overflow="shrink"
    />
  </node>
);

interface PanelProps extends NodeProps, Holder {
  heading?: string;
  /** Far hills along its foot, where little may stand on much silk. */
  hills?: boolean;
}

/** Of a panel as wide as a page. */
const HILLS = { width: 672, height: 202, bottom: 10 };

/** Silk for whatever is to be read. */
export const Panel = ({ heading, hills, width = 696, children, ...rest }: PanelProps) => (
  <node frame="panel-silk" width={width} {...rest}>
    {hills && <node frame="peaks" {...HILLS} centerX={0} />}
    {heading !== undefined && <Heading text={heading} width={width - 80} top={20} />}
    {children}
  </node>
);

interface ListRowProps extends Omit<NodeProps, 'name'>, Holder {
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
