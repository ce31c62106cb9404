import { SETTING } from '../../../content/names';
import { lang } from '../../tables/lang_cn';
import { setting } from '../../tables/setting';

const THOUSAND = 1e3;
const MYRIAD = 1e4;
const MILLION = 1e6;
const HUNDRED_MILLION = 1e8;
const BILLION = 1e9;

/** No decimals for null, the usual number when nothing is asked. */
type Decimals = number | null;

/**
 * A rounded number, or a text with a unit when it is long: "1.2万". The thresholds tell from where on a unit is
 * written; `split` keeps both Chinese units: "1亿2345万".
 */
export function formatNumToBig(
  value: number,
  decimals?: Decimals,
  fromMyriad?: number,
  fromHundredMillion?: number,
  split = false,
): number | string {
  const whole = Math.round(value);
  const size = Math.abs(whole);
  const text = isWestern()
    ? westernText(size, decimals)
    : chineseText(size, decimals, fromMyriad || MYRIAD, fromHundredMillion || HUNDRED_MILLION, split);
  if (!text) return whole;
  return whole < 0 ? `-${text}` : text;
}

/** Nobody counts the digits of more. */
const LONG = 1_000_000;

/** A number with all its digits, or with a unit when there are too many: "876543", "1924.8万". */
export const formatLongNumber = (value: number, decimals = 1): number | string => formatNumToBig(value, decimals, LONG);

/** More than this is not told of what is needed by single pieces. */
const PLENTY = 999_999;

/**
 * What something costs and what the player has: "1.5万/0.8万". Both stand in the unit of the cost, or a few thousands
 * would look like more than a myriad.
 */
export function costText(needed: number, owned: number): string {
  const [unit, word] = units().find(([size]) => needed >= Math.max(size, MYRIAD)) ?? [1];
  if (!word) return `${needed}/${owned > PLENTY ? `${PLENTY}+` : Math.floor(owned)}`;
  const [cost, purse] = [needed, owned].map(value => floorIn(unit, value, value < unit / 10 ? 2 : 1) + word);
  // so little is missing that both would read alike
  return cost === purse && owned < needed ? `${needed}/${Math.floor(owned)}` : `${cost}/${purse}`;
}

const isWestern = () => setting(SETTING.westernNumbers, 0) === 1;

const units = (): (readonly [size: number, word?: string])[] =>
  isWestern()
    ? [
        [BILLION, 'B'],
        [MILLION, 'M'],
        [THOUSAND, 'K'],
      ]
    : [
        [HUNDRED_MILLION, lang.Billion],
        [MYRIAD, lang.Million],
      ];

function westernText(size: number, asked: Decimals = 1): string | undefined {
  const decimals = asked === null ? 0 : asked < 0 ? 1 : asked;
  if (size >= BILLION) return `${(size / BILLION).toFixed(decimals)}B`;
  if (size >= MILLION) return `${floorIn(MILLION, size, decimals)}M`;
  if (size >= MYRIAD) return `${floorIn(THOUSAND, size, decimals)}K`;
  return undefined;
}

function chineseText(
  size: number,
  asked: Decimals | undefined,
  fromMyriad: number,
  fromHundredMillion: number,
  split: boolean,
): string | undefined {
  if (size >= fromHundredMillion) {
    const decimals = asked === undefined ? 1 : (asked ?? 0);
    if (!split) return (size / HUNDRED_MILLION).toFixed(decimals) + lang.Billion;
    const rest = floorIn(MYRIAD, size % HUNDRED_MILLION, decimals);
    return Math.floor(size / HUNDRED_MILLION) + lang.Billion + (rest ? rest + lang.Million : '');
  }
  if (size >= fromMyriad) return floorIn(MYRIAD, size, asked ?? 0) + lang.Million;
  return undefined;
}

/** Cuts after the decimals. Multiplying first keeps the numbers whole: 23456000 / 10000 must not lose its last digit. */
function floorIn(unit: number, size: number, decimals: number): number {
  const scale = 10 ** decimals;
  return Math.floor((size * scale) / unit) / scale;
}
