import type { OfficialRank } from '../../../../content/made/messages';
import { WHOLE } from '../../../../content/rules/attributes';
import type { RoyaltyRow, RoyaltyshowRow } from '../../../../content/tables/offers/welfare.rows';
import { dataOf } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { Config } from '../../../tables/config';
import { rowWith } from '../../../tables/row_with';

export const LEVELS = 5;

/** All royal treasures, by their types. */
export const treasures = (): [type: number, row: RoyaltyshowRow][] =>
  Object.entries(Config('royaltyshow') ?? {}).map(([type, row]) => [Number(type), row]);

/** What the player's codex says of one. */
export const entryOf = (type: number): OfficialRank.Atlas | undefined =>
  dataOf(kivra.NewStore.getData('OfficialRank').list, 'type', type);

export const levelOf = ({ type, lv = 0 }: OfficialRank.Atlas): Partial<RoyaltyRow> =>
  rowWith('royalty', { type, lv }) ?? {};

/** What its skill brings at a level, from 1 on. */
export const skillAt = ({ lvdes = [], lvattr = [] }: RoyaltyshowRow, level: number): string =>
  i18n(lvdes[level - 1], lvattr[level - 1]);

/** Whether it has gathered enough authority for a use. */
export function canUse(entry: OfficialRank.Atlas): boolean {
  const { authority_skill = 0, reducechance = 0 } = levelOf(entry);
  return (entry.kingNum ?? 0) >= authority_skill * (1 - reducechance / WHOLE);
}
