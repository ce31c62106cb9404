import {
  type Holder,
  type Label,
  type Layout,
  type NodeProps,
  ref,
  type Slot,
  type Source,
  type Sprite,
  use,
  type WidgetProps,
} from '../../engine';
import { look } from '../text';
import { item_cell } from './item_cell';
import { item_row } from './item_row';
import { price_tag } from './price_tag';

interface ItemCellProps extends Omit<NodeProps, 'width' | 'height' | 'frame'>, Holder {
  /** False: whatever it stands in gets the taps. */
  interactable?: boolean;
  bind: Slot<item_cell>;
  size?: number;
  /** Shows the item's name below, on silk or on something dark. */
  named?: boolean | 'dark';
  /** Of the room for the name. */
  nameWidth?: number;
  /** What a tap does in place of opening the item's view. */
  click?: Source<(cell: item_cell) => void>;
}

const SMALL = 80;

/** An item in the frame of its quality, with its number. The script gives it with `setItem`. */
export const ItemCell = ({
  bind,
  size = 112,
  named,
  nameWidth = size + 8,
  click,
  interactable,
  children,
  ...rest
}: ItemCellProps) => {
  const Body = interactable === false ? 'node' : 'button';
  const frame = ref<Sprite>();
  const icon = ref<Sprite>();
  const count = ref<Label>();
  const plate = ref();
  const name = ref<Label>();
  // a small cell has no room around the number
  const [pad, margin, height] = size < SMALL ? [3, 2, 22] : [7, 5, 26];
  return (
    <Body width={size} height={size} {...rest}>
      {use(item_cell, {
        bind,
        spFrame: frame,
        spIcon: icon,
        lbCount: count,
        ndCount: plate,
        lbName: named ? name : undefined,
        tapped: click,
      })}
      <sprite bind={frame} frame="cell-0" width={size} height={size} />
      <sprite bind={icon} sizeMode="custom" />
      <layout
        node={plate}
        frame="cell-count"
        type="horizontal"
        padLeft={pad}
        padRight={pad}
        right={margin}
        bottom={margin}
      >
        <label bind={count} {...look.count} lineHeight={height} />
      </layout>
      {named && (
        <label
          bind={name}
          y={-size / 2 - 16}
          width={nameWidth}
          height={32}
          align="center"
          overflow="shrink"
          {...(named === 'dark' ? look.scene : look.value)}
          fontSize={22}
        />
      )}
      {children}
    </Body>
  );
};

interface ItemRowProps extends Omit<WidgetProps<Layout>, 'bind'>, Pick<ItemCellProps, 'size' | 'named' | 'nameWidth'> {
  bind: Slot<item_row>;
}

/** Any number of items side by side; with a `type` and a `width` of a grid also in rows. The script gives them with `setItems`. */
export const ItemRow = ({ bind, size = 112, named, nameWidth, ...rest }: ItemRowProps) => {
  const holder = ref();
  // names reach a little over the cell's sides
  const room = named ? { width: size + 16, height: size + 36 } : { width: size, height: size };
  return (
    <layout type="horizontal" align="center" spacingX={10} spacingY={10} {...rest}>
      {use(item_row, { bind, ndItem: holder })}
      <node node={holder} {...room} active={false}>
        <ItemCell bind={ref<item_cell>()} size={size} named={named} nameWidth={nameWidth} y={named ? 18 : 0} />
      </node>
    </layout>
  );
};

interface PriceProps extends NodeProps {
  bind: Slot<price_tag>;
  /** Of the icon. */
  size?: number;
  /** Turns red when it is too much. */
  plate?: Source<Sprite>;
  /** It stands over a landscape or lacquer, not on silk. */
  onDark?: boolean;
}

/** What something costs: green when the player has enough, red when not. The script gives it with `setPrice`. */
export const Price = ({ bind, size = 36, plate, onDark, ...rest }: PriceProps) => {
  const icon = ref<Sprite>();
  const count = ref<Label>();
  return (
    <layout type="horizontal" align="center" spacingX={6} {...rest}>
      {use(price_tag, { bind, spIcon: icon, lbCount: count, spPlate: plate, onDark })}
      <sprite bind={icon} sizeMode="custom" width={size} height={size} />
      <label bind={count} {...(onDark ? look.scene : look.value)} fontSize={26} />
    </layout>
  );
};
