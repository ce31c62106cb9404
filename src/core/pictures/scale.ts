import { isLarge, PHONE_SCALE } from '../../../content/schema/phone_scale';
import { MAX_RESOLUTION } from '../../engine';
import { DESIGN } from '../../global/limits';
import { nativeBridge } from '../../lib/host';

/** Pixels that pictures of the content server have for one unit of the screen. */
export const PICTURE_SCALE = 2;

let isPhone: boolean | undefined;

/** Whether the whole screen shows so few pixels of a unit that a large picture needs no more. The answer stays, as addresses do. */
function asksAsPhone(): boolean {
  if (isPhone === undefined && typeof screen !== 'undefined') {
    const { width, height } = screen;
    const perUnit = Math.min(devicePixelRatio, MAX_RESOLUTION) * Math.min(width / DESIGN.width, height / DESIGN.height);
    // a shell keeps pictures of one size
    isPhone = perUnit <= PHONE_SCALE && !nativeBridge();
  }
  return !!isPhone;
}

const isSmall = (path: string) => isLarge(path) && asksAsPhone();

/** Pixels for a unit of the picture at a path. */
export const scaleOf = (path: string): number => (isSmall(path) ? PHONE_SCALE : PICTURE_SCALE);

/** What its address says of that. */
export const scaleQuery = (path: string): string => (isSmall(path) ? `&scale=${PHONE_SCALE}` : '');
