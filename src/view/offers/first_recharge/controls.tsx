/*
 * Stacks the buttons to recharge and to claim and the stamp in one place at the bottom of an
 * offer; the view bound through ui decides which is active.
 */
import type { Members } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Stamp } from '../../../kit/offers/stamps';
import type { first_pay_offer } from './first_pay_offer';

const PLACE = { width: 340, height: 112, bottom: 44, centerX: 0 };

interface ControlsProps {
  /**
   * The intersection asks for a view that adds didClickGet to what first_pay_offer has.
   */
  ui: Members<first_pay_offer & { didClickGet(): void }>;
}

/** Leads to the shop, claims, or says that this was done. */
export const Controls = ({ ui }: ControlsProps) => (
  <>
    <TextButton role="main" text="前往充值" node={ui.btnRecharge} {...PLACE} click={ui.didClickRecharge} />
    <TextButton role="main" text="领取" node={ui.btnGet} {...PLACE} click={ui.didClickGet} />
    <Stamp kind="got" node={ui.ndGot} bottom={58} centerX={0} />
  </>
);
