/** How a blow is shown, by how much it weighs. */
export interface Weight {
  /** Sizes of the mark that it leaves, and of its number. */
  readonly mark: number;
  readonly number: number;
  /** How far it throws back whom it strikes. */
  readonly recoil: number;
  /** Seconds for which both sides of it stand still as it lands. */
  readonly halt: number;
  /** How far the field trembles. */
  readonly tremor: number;
  /** A wave runs over the ground. */
  readonly shocks?: boolean;
}

const SCRATCH: Weight = { mark: 0.72, number: 0.86, recoil: 8, halt: 0.02, tremor: 0 };
const BLOW: Weight = { mark: 0.9, number: 1, recoil: 16, halt: 0.05, tremor: 0 };
const HEAVY: Weight = { mark: 1.15, number: 1.08, recoil: 28, halt: 0.08, tremor: 5, shocks: true };
const FATAL: Weight = { mark: 1.3, number: 1.2, recoil: 44, halt: 0.11, tremor: 8 };

/** From these shares of all hit points on. */
const SHARES = { blow: 0.06, heavy: 0.25 };

/** What a loss weighs for somebody who has `left` of `most` hit points after it. */
export function weigh(loss: number, left: number, most: number, isCritical = false): Weight {
  if (left <= 0) return FATAL;
  const share = loss / most;
  if (isCritical || share >= SHARES.heavy) return HEAVY;
  return share >= SHARES.blow ? BLOW : SCRATCH;
}
