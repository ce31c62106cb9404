import { BUTTON, HOURS } from '../../../../content/names';
import { isWithin } from '../../../../content/rules/bands';
import { placesText } from '../../../../content/rules/terms';
import { DAY } from '../../../../content/rules/time';
import type { Person } from '../../../world/people/person';
import { dice, shuffled } from '../../../world/random';
import { table } from '../../../world/tables';
import { chore } from '../../chores';
import { happens, type Server } from '../../diary';
import { rewardsOf } from '../../goods/gains';
import { post } from '../../goods/mail';
import { gives } from '../../goods/ways';
import { proto } from '../../protocol';
import { openFields, seatsOn, tellField, tellLegions } from './fields';
import { payUnclaimed } from './points';
import { type Fighter, newFighter, READY, rankedFighters, settle, stateOf, warOf } from './war';

gives(BUTTON.legion, 'warrolerwd.reward');

const { startTime: hours = [] } = table('limitedtimeactive')[HOURS.legionWar];
/** Seconds between two looks at the fields, and between two who come. */
const [TURN, PAUSE] = [20, 4];
/** How many of the world's people come on a day. */
const TURNOUT = 0.4;
/** In so many turns somebody who is ready picks a quarrel: most of them wait for players. */
const EAGERNESS = 0.25;
/** How much the stronger one is to be feared. */
const MIGHT = 3;

const everyTurn = hours.flatMap(({ start, endl }) =>
  Array.from({ length: Math.ceil((endl - start) / TURN) - 1 }, (_, turn) => start + (turn + 1) * TURN),
);

happens({
  at: hours.map(({ start }) => start),
  act(server) {
    finish(server);
    payUnclaimed(server);
    const fighters = Object.fromEntries(volunteers(server).map(fighter => [fighter.roleId, fighter]));
    Object.assign(warOf(server), { isOver: false, open: [], fighters });
    openFields(server);
    tellLegions(server);
  },
});

happens({
  at: everyTurn,
  latest: everyTurn.length,
  act(server) {
    if (warOf(server).isOver) return;
    openFields(server);
    for (const field of warOf(server).open) {
      quarrel(server, field);
      tellField(server, field);
    }
    tellLegions(server);
  },
});

happens({ at: hours.map(({ endl }) => endl), act: finish });

// ---- the world's people

/** Who comes today, the weakest first: they take the first field, and others go where that has room for more. */
function volunteers({ realm, serverId }: Server): Fighter[] {
  const { clock, people } = realm;
  const now = clock.seconds();
  const comes = ({ roleId, aid, lastlogout }: Person) =>
    aid && (!lastlogout || now - lastlogout < DAY) && dice(roleId + clock.day())() < TURNOUT;
  const fields = Object.entries(table('alliscene'));
  const fighters = people.ofWorld(serverId).filter(comes).map(newFighter);
  return fighters
    .sort((one, other) => one.power - other.power)
    .map((fighter, before) => {
      const [field] = fields.findLast(([, { countlimit = 0 }]) => countlimit <= before)!;
      return { ...fighter, field: Number(field), since: now + PAUSE * before, isThere: true };
    });
}

/** They fight as their strength lets one expect. */
function quarrel(server: Server, field: number): void {
  const { clock, random } = server.realm;
  const now = clock.seconds();
  const fighters = shuffled(
    seatsOn(server, field).filter(({ isPlayed }) => !isPlayed),
    random,
  );
  for (const fighter of fighters) {
    if (stateOf(fighter, now) !== READY || random() > EAGERNESS) continue;
    const rival = fighters.find(other => other.aid !== fighter.aid && stateOf(other, now) === READY);
    if (!rival) continue;
    const odds = (fighter.power / rival.power) ** MIGHT;
    settle(fighter, rival, random() < odds / (1 + odds), now + TURN);
  }
}

// ---- the end

/** By the ids of all who have fought, the best first. */
const share = chore<readonly number[]>('legionWarRanks', ({ game, realm }, roleId, fighters) => {
  const role = realm.roles.byId(roleId);
  const place = fighters.indexOf(roleId) + 1;
  const row = Object.values(table('warrolerwd')).find(({ rank }) => isWithin(place, rank));
  if (!role || !row?.reward) return;
  const str = [`军团战已落幕，主公力战居${placesText(place)}，奖励请查收。`];
  post(game, role, { titleStr: '军团战排名奖励', str, attach: rewardsOf(row.reward) });
});

/** Everybody who has fought gets a letter with what the rank brings. */
function finish(server: Server): void {
  const { game, serverId } = server;
  const war = warOf(server);
  if (war.isOver) return;
  war.isOver = true;
  const fighters = rankedFighters(war);
  const idsOf = (some: readonly Fighter[]) => some.map(({ roleId }) => roleId);
  share(server, idsOf(fighters.filter(({ isPlayed }) => isPlayed)), idsOf(fighters));
  for (const player of game.playersOn(serverId)) player.send(proto.AllianceWar.MsgAlliWarEndRsp, {});
}
