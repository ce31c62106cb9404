import { i18n } from './i18n';

/** Tells the player something in passing: a row of `i18n` with its placeholders filled in. */
export function tell(text: number, ...values: (string | number)[]): void {
  kivra.ViewMgr.showTips(i18n(text, ...values));
}
