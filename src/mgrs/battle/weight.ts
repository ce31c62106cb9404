/** How a blow is shown, by how much it weighs. */
export interface Weight {
  /** Of the mark that it leaves. */
  readonly size: number;
  /** How far it throws back whom it strikes. */
  readonly recoil: number;
  /** Seconds for which both sides of it stand still as it lands. */
  readonly stop: number;
  /** How far the field trembles. */
  readonly tremor: number;
  /** A wave runs over the ground. */
  readonly shocks?: boolean;
  /** Of its number, and how long that stays. */
  readonly number: number;
}

const SCRATCH: Weight = { size: 0.72, recoil: 8, stop: 0.02, tremor: 0, number: 0.86 };
const BLOW: Weight = { size: 0.9, recoil: 16, stop: 0.05, tremor: 0, number: 1 };
const HEAVY: Weight = { size: 1.15, recoil: 28, stop: 0.08, tremor: 5, shocks: true, number: 1.08 };
const FATAL: Weight = { size: 1.3, recoil: 44, stop: 0.11, tremor: 8, number: 1.2 };

/** From these shares of all hit points on. */
const SHARES = { blow: 0.06, heavy: 0.25 };

/** What a loss weighs for somebody who has `left` of `most` hit points after it. */
export function weigh(loss: number, left: number, most: number, isCritical = false): Weight {
  if (left <= 0) return FATAL;
  const share = loss / most;
  if (isCritical || share >= SHARES.heavy) return HEAVY;
  return share >= SHARES.blow ? BLOW : SCRATCH;
}
