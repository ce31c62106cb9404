import { ColorEnumN } from '../global/colors';
import { i18n } from './i18n';

/** Tells the player something in passing: a row of `i18n` with its placeholders filled in. */
export function tell(text: number, ...values: (string | number)[]): void {
  kivra.ViewMgr.showTips(i18n(text, ...values));
}

/** Tells the player in red why something does not happen: a row of `i18n`, or any text. */
export function refuse(reason: number | string, ...values: (string | number)[]): void {
  const text = typeof reason === 'number' ? i18n(reason, ...values) : reason;
  kivra.ViewMgr.showTips(text, ColorEnumN.RED);
}
