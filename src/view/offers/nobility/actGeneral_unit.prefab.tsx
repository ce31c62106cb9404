/*
 * Lays out one level row: its badge, the free reward, the paid reward under a lock, and on the
 * right four possible ends in one place. The row's class shows exactly one of those ends and hides
 * the lock once the order is bought.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { ClaimButton } from '../../../kit/offers/claim';
import { Stamp } from '../../../kit/offers/stamps';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { actGeneral_unit } from './actGeneral_unit';

/**
 * Two cells need 82 + 8 + 82 = 172, just the width of the free track; ROOM in actGeneral_unit.ts
 * relies on that.
 */
const cells = { size: 82, spacingX: 8 };
/**
 * Shared by the holder and its buttons, so the row does not shift when its end changes.
 */
const button = { width: 142, height: 76 };

export default prefab(actGeneral_unit, ui => (
  <node width={664} height={122}>
    <sprite bind={ui.spFrame} frame="row" {...full} />
    <sprite bind={ui.spLevel} frame="order-level" left={12} centerY={0}>
      <label bind={ui.lbLevel} y={1} {...look.scene} bold={900} fontSize={34} />
    </sprite>
    <node left={108} centerY={0} width={172} height={82}>
      <ItemRow bind={ui.free} {...cells} />
    </node>
    <node frame="order-premium" left={298} centerY={0} width={204} height={106}>
      <ItemRow bind={ui.paid} {...cells} />
      <node node={ui.ndLock} {...full}>
        <fill left={5} right={5} top={5} bottom={5} color="#192041" opacity={36} />
        <node frame="slot-lock" right={-10} top={-12} width={44} height={44} />
      </node>
    </node>
    <node right={12} centerY={0} {...button}>
      <label node={ui.ndWaiting} {...look.note} string="未达成" />
      <node node={ui.ndClaim}>
        <ClaimButton {...button} click={ui.didClickClaim} />
      </node>
      <TextButton node={ui.ndUnlock} role="jade" text="解锁" {...button} click={ui.didClickUnlock} />
      <Stamp kind="got" node={ui.ndGot} />
    </node>
  </node>
));
