import { Config } from '../../tables/config';
import { formatString } from '../texts/text';

/** The name of a skill, and what it does as rich text, with its rate in a colour. */
export function skillTexts(id: number, color: string, decimals = 0): { name: string; text: string } {
  const { name = '', des, changerate, coefficient = 0 } = Config('skilllevel')?.[id] ?? {};
  const rate = ((changerate ?? coefficient) / 100).toFixed(decimals);
  return { name, text: formatString(des, `<color=${color}><b>${rate}%</b></color>`) };
}
