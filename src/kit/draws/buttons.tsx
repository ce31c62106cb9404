import { type Label, type NodeProps, ref, type Slot, type Source, use } from '../../engine';
import { TextButton } from '../button';
import { ENOUGH, look } from '../text';
import { Price } from '../things/item';
import type { price_tag } from '../things/price_tag';
import { draw_buttons } from './draw_buttons';

const ROLES = ['jade', 'red'] as const;
const TEXTS = ['抽一次', '抽十次'];
/** Middles of the buttons, and of the price above each. */
const X = 168;
const PRICE = 76;

interface DrawButtonsProps extends Omit<NodeProps, 'width' | 'height'> {
  bind: Slot<draw_buttons>;
  times?: readonly number[];
  /** Stands before each price. */
  caption?: string;
  /** Told how many draws the player wants. */
  draw: Source<(times: number) => void>;
}

/** One draw and ten, each below its price. The script gives the prices with `setPrices`. */
export const DrawButtons = ({ bind, times, caption, draw, ...rest }: DrawButtonsProps) => {
  const [buttons, tags] = [ROLES.map(() => ref()), ROLES.map(() => ref<price_tag>())];
  const [notes, words] = [ROLES.map(() => ref<Label>()), ROLES.map(() => ref<Label>())];
  const prices = ROLES.map(() => ref());
  return (
    <node width={642} height={100} bottom={24} centerX={0} {...rest}>
      {use(draw_buttons, { bind, buttons, words, prices, tags, notes, times, chosen: draw })}
      {ROLES.map((role, place) => (
        <node x={place ? X : -X}>
          <TextButton
            node={buttons[place]}
            role={role}
            text={TEXTS[place]}
            label={words[place]}
            width={306}
            height={100}
          />
          <layout node={prices[place]} type="horizontal" align="center" spacingX={8} y={PRICE}>
            {!!caption && <label {...look.note} string={caption} />}
            <Price bind={tags[place]} />
          </layout>
          <label bind={notes[place]} y={PRICE} {...look.value} color={ENOUGH} />
        </node>
      ))}
    </node>
  );
};
