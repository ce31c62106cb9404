/*
 * Lays out one day of the sign-in grid as a single press area that calls `didClick`. Its parts are
 * bound to the fields that `initData` fills, shows or hides.
 */
import { prefab } from '../../../engine';
import { Press } from '../../../kit/button';
import { full } from '../../../kit/full';
import { Stamp } from '../../../kit/offers/stamps';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { main_sign_unit } from './main_sign_unit';

/**
 * `ndGet` reaches 10 past each edge, so it measures 124 by 154 around a day of 104 by 134.
 */
export default prefab(main_sign_unit, ui => (
  <Press bind={ui.btnDay} width={104} height={134} click={ui.didClick}>
    <sprite bind={ui.spFrame} frame="row" {...full} />
    <node node={ui.ndGet} frame="select" left={-10} right={-10} top={-10} bottom={-10} />
    <label bind={ui.lbDay} left={12} top={4} {...look.value} />
    <label bind={ui.lbState} right={8} top={5} {...look.value} fontSize={22} />
    <ItemCell bind={ui.cell} size={72} y={3} named />
    <Stamp kind="sign" node={ui.ndSigned} y={3} />
  </Press>
));
