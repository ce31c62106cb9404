import type { Label } from '../../../engine';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { role } from '../legions/legions';

/** In a day. */
export const MOST_GIFTS = 10;

export const giftsLeft = (): number => Math.max(0, MOST_GIFTS - (role().getRoleData()?.contricount ?? 0));

/** What the player can spend in the legion. */
export const contribution = (): number => role().getRoleData()?.allipay ?? 0;

export function showContribution(label: Label): void {
  label.string = String(formatNumToBig(contribution(), 1));
}
