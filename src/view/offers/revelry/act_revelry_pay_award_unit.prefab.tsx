/*
 * Draws the row of one day to be paid: title and count on the left, the items beside them, and the
 * action on the right. Pay button, claim button and stamp lie on the same spot, as
 * act_revelry_pay_award_unit shows them by status, one at a time.
 */
import { prefab } from '../../../engine';
import { Press } from '../../../kit/button';
import { full } from '../../../kit/full';
import { ClaimButton } from '../../../kit/offers/claim';
import { Discount, Stamp } from '../../../kit/offers/stamps';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { act_revelry_pay_award_unit } from './act_revelry_pay_award_unit';

/**
 * Shared by title and count, which sit 20 above and below the middle. The box ends at 10 + 140 =
 * 150, just before the items at 156, so longer texts shrink instead of running into them.
 */
const word = { width: 140, height: 34, align: 'center', left: 10, overflow: 'shrink' } as const;

export default prefab(act_revelry_pay_award_unit, ui => (
  <node width={668} height={172}>
    <sprite bind={ui.spFrame} frame="row" {...full} />
    <label bind={ui.lbTitle} {...word} centerY={20} {...look.heading} fontSize={28} />
    <label bind={ui.lbCount} {...word} centerY={-20} {...look.value} />
    <ItemRow bind={ui.items} size={84} spacingX={8} left={156} />
    <Discount node={ui.ndRebate} text="返利" left={424} scale={0.78} />
    <node width={160} height={80} right={12}>
      <Press node={ui.btnPay} frame="btn-price" width={160} height={68} click={ui.didClickPay}>
        <label string="充值" x={12} y={3} {...look.scene} fontSize={28} />
      </Press>
      <ClaimButton node={ui.btnClaim} width={160} height={76} click={ui.didClickGet} />
      <Stamp kind="got" node={ui.ndTaken} />
    </node>
  </node>
));
