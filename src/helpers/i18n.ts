import { Config } from '../tables/config';
import { formatString } from './texts/text';

/** A text of the game with its placeholders filled in; empty when it is missing. */
export function i18n(id: number, ...values: (string | number)[]): string {
  return formatString(Config('i18n')?.[id]?.value ?? '', values);
}
