/*
 * Lets the world's people strike the tyrant that is there, on two schedules given to `happens`.
 * The first sends the comers of servers in `begun()`, the second one person from some of the
 * oldest servers outside it. Both ask `runs` before `present`, because outside a season `present`
 * can still return the last tyrant of an old list.
 */
import { BUTTON } from '../../../../content/names';
import { MINUTE } from '../../../../content/rules/time';
import { firstDayOf } from '../../../world/calendar';
import type { Person } from '../../../world/people/person';
import { happens, minutes, type Server } from '../../diary';
import { opensAt } from '../../openings';
import { comers, strike } from '../shared_boss';
import { hit, hours, present, runs, type Tyrant } from './tyrants';

const canFight = ({ passLv }: Person) => passLv >= opensAt(BUTTON.tyrants);

/**
 * Goes through `hit`, which compares the open boxes before and after the blow: a bare `strike`
 * would neither note boxes nor pay the ranks at the end.
 */
function fights(server: Server, tyrant: Tyrant, person: Person): void {
  hit(server, tyrant, () => strike(tyrant, person, server.realm.clock.seconds()));
}

/** Minutes of their hours, as long as anybody may have been away. */
const TWO_WEEKS = 14 * 120;
/** Each has two turns a day. */
const TURNS = 60;

happens({
  at: hours.flatMap(([start, end]) => minutes(start, end)),
  latest: TWO_WEEKS,
  shared: true,
  // Hit points are looked at again before each fight, since an earlier comer may have used up the
  // last.
  act({ game, realm }) {
    const tyrant = runs({ realm }) ? present({ game, realm }) : undefined;
    if (!tyrant?.hp) return;
    for (const serverId of realm.roles.begun().keys()) {
      const server = { game, realm, serverId };
      for (const person of comers(server, TURNS).filter(canFight)) if (tyrant.hp) fights(server, tyrant, person);
    }
  },
});

/** Every third of the oldest servers, where nobody plays, sends somebody, who fights as often as others do. */
const [SENDS, OLDEST] = [3, 25];
/**
 * Hours that start at 18:00 get visits at 18:15 and 18:45.
 */
const VISITS = [15 * MINUTE, 45 * MINUTE];

happens({
  at: hours.flatMap(([start]) => VISITS.map(later => start + later)),
  latest: 14 * hours.length * VISITS.length,
  shared: true,
  // The first day of the season picks the person by remainder, so both visits bring the same one
  // while the able stay the same: day 100 with 7 able gives place 2. With nobody able the
  // remainder is NaN, `person` is undefined and the server sends none.
  act(server) {
    const { people, servers, roles } = server.realm;
    const season = runs(server);
    const tyrant = season ? present(server) : undefined;
    if (!tyrant) return;
    const inhabited = roles.begun();
    for (const id of servers.opened.slice(0, OLDEST).filter(each => each % SENDS === 0 && !inhabited.has(each))) {
      const able = people.ofWorld(id).filter(canFight);
      const person = able[firstDayOf(season) % able.length];
      if (tyrant.hp && person) fights(server, tyrant, person);
    }
  },
});
