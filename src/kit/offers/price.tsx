/*
 * Builds a button with two ways to tell a price in the same place: a tag for items and a label for
 * money or words. Both are handed to price_button, whose setters first clear the two and then fill
 * one.
 */
import { type Button, type Label, ref, type Slot, type Sprite, use, type WidgetProps } from '../../engine';
import { Press } from '../button';
import { full } from '../full';
import { look, SHORT } from '../text';
import { Price } from '../things/item';
import type { price_tag } from '../things/price_tag';
import { price_button } from './price_button';

interface PriceButtonProps extends Omit<WidgetProps<Button>, 'bind' | 'frame' | 'height'> {
  bind: Slot<price_button>;
}

/** A price tag to buy with. The script gives the price with `setPrice`, or with `setMoney` when it is real money. */
export const PriceButton = ({ bind, ...rest }: PriceButtonProps) => {
  const [frame, tag] = [ref<Sprite>(), ref<price_tag>()];
  const [money, former] = [ref<Label>(), ref<Label>()];
  // The former price hangs above the button and stays hidden until a setter is given one. The line
  // through it is tied to both sides of the label, so it grows with the text and juts out by 3.
  const formerPlace = ref();
  return (
    <Press width={184} height={72} {...rest}>
      {use(price_button, { bind, spFrame: frame, tag, lbMoney: money, ndFormer: formerPlace, lbFormer: former })}
      <sprite bind={frame} frame="btn-price" {...full} />
      <Price bind={tag} centerX={14} centerY={3} />
      <label bind={money} centerX={12} centerY={3} {...look.scene} bold={900} fontSize={30} />
      <label node={formerPlace} bind={former} centerX={14} top={-28} {...look.note} fontSize={22} active={false}>
        <fill left={-3} right={-3} centerY={0} height={3} color={SHORT} />
      </label>
    </Press>
  );
};
