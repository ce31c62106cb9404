import type { Band } from '../../../../content/tables/forms';

/** Whether a place lies between two others; the last may be open. */
export const isWithin = (place: number, [first, last]: Band = [1, 0]) => place >= first && (last < 0 || place <= last);
