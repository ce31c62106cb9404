import type { Common } from '../../content/made/messages';

/** The player's rank, from 1; 0 for who has none. Who is not among the first of a list stands at its end. */
export function ownRank(list: readonly Partial<Common.RankEntry>[]): number {
  const place = list.findIndex(({ roleId }) => roleId === RoleId);
  return list[place]?.rank || place + 1;
}
