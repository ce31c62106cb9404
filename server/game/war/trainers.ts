import type { TrainHorses } from '../../../content/made/messages';
import { BUTTON } from '../../../content/names';
import { DAY, HOUR, SECOND } from '../../../content/rules/time';
import type { Person } from '../../world/people/person';
import { seen } from '../../world/people/seen';
import { part } from '../../world/roles';
import { table } from '../../world/tables';
import type { Where } from '../diary';
import { opensAt } from '../openings';

declare module '../../world/people/person' {
  interface Person {
    /** Training level in the pasture; 0 who has not come so far. */
    readonly horselv: number;
    /** Its last victory over the lord of a level. */
    readonly lordBeaten?: Pick<TrainHorses.OwnLog, 'horselv' | 'time'>;
  }
}

/** What the world's people gain with five tries. */
const POINTS_A_DAY = 15;
/** The world's people fight once a day, between 8:00 and 23:00. */
const [MORNING, AWAKE] = [8 * HOUR, 15 * HOUR];
/** Keeps neighbours apart. */
const TURN = 977;
const SHOWN = 20;

/** How far a role has come with training. */
export const trained = part('trained', () => ({
  points: 0,
  /** The first level whose reward waits, or will. */
  claimed: 1,
  /** The last level whose lord has fallen. */
  beaten: 0,
  /** The latest at the end. */
  victories: [] as TrainHorses.OwnLog[],
}));

/** The training level of who has gained so many points. */
export const levelWith = (points: number): number =>
  Object.values(table('trainexp')).filter(({ lowexp = 0 }) => lowexp <= points).length;

seen(
  'horselv',
  role => levelWith(trained(role).points),
  ({ passLv, life, luck }) => (passLv < opensAt(BUTTON.horses) ? 0 : levelWith(POINTS_A_DAY * life.day * luck)),
);

seen(
  'lordBeaten',
  role => trained(role).victories.at(-1),
  ({ horselv, roleId, second, world: { clock } }) => {
    const today = clock.startOf(clock.day(second * SECOND)) + MORNING + ((TURN * roleId) % AWAKE);
    return horselv ? { horselv, time: today <= second ? today : today - DAY } : undefined;
  },
);

const trainersOn = ({ realm, serverId }: Where) => realm.people.on(serverId);

export function bestTrainer(server: Where): TrainHorses.BestTrainer {
  const better = (one: Person, other: Person) => (other.horselv > one.horselv ? other : one);
  const { name, horselv: lv } = trainersOn(server).reduce(better);
  return { name, lv };
}

/** What a whole server has heard of, the latest at the end. */
export function latestVictories(server: Where): TrainHorses.ServerLog[] {
  const known = trainersOn(server).flatMap(({ name, lordBeaten }) =>
    lordBeaten ? [{ name, ...lordBeaten, multiple: 1 }] : [],
  );
  return known.sort((one, other) => one.time - other.time).slice(-SHOWN);
}
