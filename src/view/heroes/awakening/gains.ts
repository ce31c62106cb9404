import { i18n } from '../../../helpers/i18n';
import { Config } from '../../../tables/config';

/** "攻击+… 生命+…" and so on. */
const GAINS = 1002328;

/** What a hero gains between two levels of awakening. */
export function awakeningGains(card: number, from: number, to: number): string {
  const { awakenattr = [], awakenextrashow = [] } = Config('card')?.[card] ?? {};
  const steps = to - from;
  const values = awakenattr.map(([, value, percent]) => (percent ? `${(value * steps) / 100}%` : value * steps));
  const share = (level: number) => Number(awakenextrashow[level] ?? 0) / 100;
  return i18n(GAINS, ...values, share(to) - share(from));
}
