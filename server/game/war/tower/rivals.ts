import { ACTIVITY, BATTLE } from '../../../../content/names';
import { HOUR } from '../../../../content/rules/time';
import { SEAT, TOP_FLOOR } from '../../../../content/rules/tower';
import { towerStage } from '../../../../content/rules/walls';
import { firstDayOf, seasonOf } from '../../../world/calendar';
import { reading } from '../../../world/disk/looks';
import type { Person } from '../../../world/people/person';
import { seen } from '../../../world/people/seen';
import { oneOf } from '../../../world/random';
import { armyOf, madeUpArmy } from '../../battle/armies';
import { attack } from '../../battle/duel';
import { Result } from '../../battle/fight';
import type { Fighter } from '../../battle/fighter';
import { happens, type Server } from '../../diary';
import { defendersOf } from './climb';
import { JOBS, SEAT_NAME, tellOthers, victorAt, victors } from './floors';

declare module '../../../world/people/person' {
  interface Person {
    /** Its heroes of one job, who fight for the seat above the tower of that job. */
    towerArmy(job: number): Fighter[];
  }
}

/** Heroes who have left a player defend nothing; the line-up takes their place. */
seen(
  'towerArmy',
  role => job =>
    reading(() => {
      const defenders = armyOf(role, { slots: defendersOf(role, job) });
      return defenders.length ? defenders : armyOf(role);
    }),
  person => job => madeUpArmy(person, {}, 1, job),
);

/** So many floors more each evening: whoever is faster is the first there. */
const FLOORS_A_DAY = 2;

/** People of the world who can clear a floor: each climbs the tower of the own job. */
const climbers = ({ realm, serverId }: Server, job: number, floor: number): Person[] =>
  realm.people.ofWorld(serverId).filter(({ job: own, passLv }) => own === job && passLv >= towerStage(floor));

happens({
  at: [22 * HOUR],
  act(server) {
    const { realm } = server;
    const season = seasonOf(realm, ACTIVITY.tower);
    if (!season) return;
    const days = realm.clock.day() - firstDayOf(season) + 1;
    for (const job of JOBS) {
      for (let floor = 1; floor <= Math.min(TOP_FLOOR, FLOORS_A_DAY * days); floor++) {
        if (!victorAt(server, job, floor))
          settle(server, job, floor, oneOf(climbers(server, job, floor), server.realm.random));
      }
    }
  },
});

/** Each evening somebody who has come so far fights for a seat, or finds it empty. */
happens({
  at: [20 * HOUR],
  act(server) {
    if (!seasonOf(server.realm, ACTIVITY.tower)) return;
    for (const job of JOBS) {
      const holder = victorAt(server, job, SEAT);
      if (!victorAt(server, job, TOP_FLOOR)) continue;
      const others = climbers(server, job, TOP_FLOOR).filter(({ roleId }) => roleId !== holder?.roleId);
      const challenger = oneOf(others, server.realm.random);
      if (challenger && (!holder || hasWon(server, challenger, holder, job))) settle(server, job, SEAT, challenger);
    }
  },
});

function hasWon(server: Server, challenger: Person, holder: Person, job: number): boolean {
  const [own, other] = [challenger, holder].map(({ roleId, name, towerArmy }) => ({
    roleId,
    name,
    army: () => towerArmy(job),
  }));
  return attack(server, own, other, BATTLE.towerSeat, SEAT_NAME).result === Result.Won;
}

function settle(server: Server, job: number, floor: number, person: Person | undefined): void {
  if (!person) return;
  victors(server)[job - 1][floor] = person.roleId;
  tellOthers(server, job, floor);
}
