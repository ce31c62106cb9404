import type { Activity } from '../../../../content/made/messages';
import { ACTIVITY } from '../../../../content/names';
import { season, seasonOf } from '../../../world/calendar';
import type { Person } from '../../../world/people/person';
import type { Server, Where } from '../../diary';
import type { Player } from '../../player';
import { proto } from '../../protocol';

const LAST_DAY = 28;
season({ actId: ACTIVITY.tower, every: 'month', to: LAST_DAY });
season({ actId: ACTIVITY.towerShop, every: 'month', to: LAST_DAY });

/** Each has a tower of its own. */
export const JOBS = [1, 2, 3, 4];
/** As letters call it. */
export const SEAT_NAME = '最强宝座';

/** Who was the first on each floor, and who has the seat: roles by floors, in the order of the jobs. */
type Victors = Record<number, number>[];

/** They are remembered until the next season begins. */
export function victors({ realm, serverId }: Where): Victors {
  const kept = realm.disk.open(`tower/${serverId}`, () => ({ season: '', victors: JOBS.map(() => ({})) as Victors }));
  const season = seasonOf(realm, ACTIVITY.tower);
  if (season && kept.season !== season) Object.assign(kept, { season, victors: JOBS.map(() => ({})) });
  return kept.victors;
}

export const victorAt = (server: Where, job: number, floor: number): Person | undefined =>
  server.realm.people.byId(victors(server)[job - 1][floor]);

const NOBODY = { roleId: 0, name: '', job: 0, sex: 0 };

export function recordOf(server: Where, job: number, layer: number): Activity.Floor {
  const { roleId, name, job: own, sex } = victorAt(server, job, layer) ?? NOBODY;
  return { layer, roleId, name, info: [own, sex] };
}

/** All of one tower, as the client is told. */
export const recordsOf = (server: Where, job: number): Activity.Floor[] =>
  Object.keys(victors(server)[job - 1]).map(floor => recordOf(server, job, Number(floor)));

/** All who play hear of a new victor; who has just fought sees that first. */
export function tellOthers(server: Server, job: number, floor: number, fighter?: Player): void {
  const news = { job, data: recordOf(server, job, floor) };
  for (const player of server.game.playersOn(server.serverId)) {
    if (player !== fighter) player.send(proto.Activity.MsgUpdateFirstPassRsp, news);
  }
}
