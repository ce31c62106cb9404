import type { Band } from '../tables/forms';

/** Whether a number lies between two others; the last may be open. Without a band none does. */
export const isWithin = (number: number, [first, last]: Band = [1, 0]): boolean =>
  number >= first && (last < 0 || number <= last);
