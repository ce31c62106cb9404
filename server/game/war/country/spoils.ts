import type { Common } from '../../../../content/made/messages';
import { part, partOfDay } from '../../../world/roles';
import { table } from '../../../world/tables';
import { readRewards } from '../../goods/gains';
import type { Turn } from './war';

/** So many teams of raiders a day leave something behind. */
const PAID = 20;

/** What raiders have left behind, until it is fetched. */
export const spoils = part('raiderSpoils', () => ({ waiting: [] as Common.Reward[] }));
const beaten = partOfDay('raidersBeaten', () => ({ teams: 0 }));

/** A role has beaten a team of raiders, by its `vampire` row */
export function keepSpoils({ realm }: Turn['server'], roleId: number, raiders: number): void {
  const role = realm.roles.byId(roleId);
  if (!role || beaten({ role, realm }).teams >= PAID) return;
  beaten({ role, realm }).teams++;
  const { waiting } = spoils(role);
  for (const { id, count } of readRewards(table('vampire')[raiders].reward ?? [])) {
    const earlier = waiting.find(each => each.id === id);
    if (earlier) earlier.count += count;
    else waiting.push({ id, count });
  }
}
