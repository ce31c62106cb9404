/*
 * Lays out one row of the donation page: a framed picture on the left, and beside it the name, two
 * gains, the price and the button. The script fills the bound slots and handles the click.
 */
import { type Label, prefab, type Slot } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { ENOUGH, look } from '../../../kit/text';
import { Price } from '../../../kit/things/item';
import { legion_build_unit } from './legion_build_unit';

/**
 * Leaves 20 beside the picture, which ends at 16 + 248 = 264.
 */
const LEFT = 284;

interface GainProps {
  caption: Slot<Label>;
  value: Slot<Label>;
  top: number;
}

/**
 * A caption with its value in one horizontal layout, so that the value follows the caption however
 * long the translated text is.
 */
const Gain = ({ caption, value, top }: GainProps) => (
  <layout type="horizontal" align="center" left={LEFT} top={top}>
    <label bind={caption} {...look.note} fontSize={25} />
    <label bind={value} {...look.value} fontSize={25} color={ENOUGH} />
  </layout>
);

export default prefab(legion_build_unit, ui => (
  <node frame="row" width={652} height={250}>
    <node left={16} centerY={0} width={248} height={196}>
      <sprite bind={ui.spWay} sizeMode="custom" width={236} height={184} />
      <node frame="frame-scene" {...full} />
    </node>
    <label bind={ui.lbName} left={LEFT} top={26} {...look.heading} fontSize={34} />
    <fill left={LEFT} top={78} width={342} height={2} color="#c99a5c" />
    <Gain caption={ui.lbGrowthName} value={ui.lbGrowth} top={94} />
    <Gain caption={ui.lbContributionName} value={ui.lbContribution} top={132} />
    <Price bind={ui.price} size={44} left={LEFT} bottom={32} />
    <TextButton role="jade" text="捐献" width={156} height={82} right={20} bottom={20} click={ui.didClickGive} />
  </node>
));
