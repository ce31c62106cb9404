import { LEADER } from '../../global/team';
import { Config } from '../../tables/config';
import { lang } from '../../tables/lang_cn';

/** What a hero of the player is called: the one who leads the team has the role's name. */
export function heroName({ id, pos }: { id: number; pos?: number }): string {
  const own = pos === LEADER ? kivra.DataMgr.getDataInst('Role').getRoleData()?.name : undefined;
  return own ?? Config('card')?.[id]?.name ?? '';
}

export function jobName(cardId: number): string {
  const jobs: Record<number, string> = lang.OccupationType;
  return jobs[Config('card')?.[cardId]?.type ?? 0] ?? '';
}
