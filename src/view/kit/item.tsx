import { type Label, type NodeProps, ref, type Slot, type Source, type Sprite, use } from '../../engine';
import { item_cell } from './item_cell';
import { price_tag } from './price_tag';
import { look } from './text';

interface ItemCellProps extends Omit<NodeProps, 'width' | 'height' | 'frame'> {
  bind: Slot<item_cell>;
  size?: number;
  /** Shows the item's name below. */
  named?: boolean;
  /** What a tap does in place of opening the item's view. */
  click?: Source<(cell: item_cell) => void>;
}

/** An item in the frame of its quality, with its number. The script gives it with `setItem`. */
export const ItemCell = ({ bind, size = 112, named, click, children, ...rest }: ItemCellProps) => {
  const frame = ref<Sprite>();
  const icon = ref<Sprite>();
  const count = ref<Label>();
  const name = ref<Label>();
  return (
    <button width={size} height={size} {...rest}>
      {use(item_cell, {
        bind,
        spFrame: frame,
        spIcon: icon,
        lbCount: count,
        lbName: named ? name : undefined,
        tapped: click,
      })}
      <sprite bind={frame} frame="cell-0" width={size} height={size} />
      <sprite bind={icon} sizeMode="custom" />
      <label bind={count} right={8} bottom={4} {...look.count} />
      {named && (
        <label
          bind={name}
          y={-size / 2 - 18}
          width={size + 16}
          height={32}
          align="center"
          overflow="shrink"
          {...look.scene}
          fontSize={22}
        />
      )}
      {children}
    </button>
  );
};

interface PriceProps extends NodeProps {
  bind: Slot<price_tag>;
}

/** What something costs, on silk: green when the player has enough, red when not. The script gives it with `setPrice`. */
export const Price = ({ bind, ...rest }: PriceProps) => {
  const icon = ref<Sprite>();
  const count = ref<Label>();
  return (
    <layout type="horizontal" align="center" spacingX={6} {...rest}>
      {use(price_tag, { bind, spIcon: icon, lbCount: count })}
      <sprite bind={icon} sizeMode="custom" width={36} height={36} />
      <label bind={count} {...look.value} fontSize={26} />
    </layout>
  );
};
