import { SECOND } from '../../../content/rules/time';
import type { Rewards } from '../../../content/tables/forms';
import { attempt } from '../../world/disk/unit';
import { part, type Role, removePart } from '../../world/roles';
import { table } from '../../world/tables';
import { chore, rolesOn } from '../chores';
import { happens, type Server } from '../diary';
import { inherit } from '../legacies';
import { readRewards, rewardsOf } from './gains';
import { post } from './mail';

/** What somebody gets for where they stand. */
interface Standing {
  title: string;
  text: string;
  /** A row of `reward`, or the things themselves. */
  reward: number | Rewards;
}

interface Prize<Facts> {
  findOut(server: Server): Facts;
  standing(role: Role, facts: Facts): Standing | undefined;
}

type Facts = Record<number, unknown>;

/** Row of `refreshlist`. */
const EVENING = 18;
/** Who was away for longer gets no more. */
const MOST_EVENINGS = 7;

const prizes: Prize<unknown>[] = [];
/** Evenings since the role was last there. */
const missed = part('missedEvenings', () => ({ since: 0, evenings: 0 }));

/**
 * Pays who stands somewhere in the evening, by mail. What holds for all of a server is found out once, and kept as JSON
 * until everybody has been paid.
 */
export function eveningPrize<Facts>(findOut: Prize<Facts>['findOut'], standing: Prize<Facts>['standing']): void {
  prizes.push({ findOut, standing } as Prize<unknown>);
}

happens({
  at: table('refreshlist')[EVENING].time,
  latest: MOST_EVENINGS,
  act: server => payTonight(server, rolesOn(server), findOut(server)),
});

const payTonight = chore<Facts>('eveningPrizes', (server, roleId, facts) => {
  const role = server.realm.roles.byId(roleId);
  if (role && isExpected(role)) pay(server, role, facts);
});

/** They were paid when somebody came back. */
inherit((server, roles) => {
  const { clock } = server.realm;
  const [evening] = table('refreshlist')[EVENING].time;
  const eveningsUntil = (second: number) => clock.day((second - evening) * SECOND);
  const owed = roles.flatMap(role => {
    const { until } = removePart<{ until: number }>(role, 'eveningPrizes') ?? {};
    if (!until) return [];
    const evenings = Math.min(MOST_EVENINGS, eveningsUntil(clock.seconds()) - eveningsUntil(until));
    Object.assign(missed(role), { since: role.lastlogout, evenings });
    return { role, evenings };
  });
  for (let evening = 1; evening <= MOST_EVENINGS; evening++) {
    const late = owed.filter(({ evenings }) => evenings >= evening);
    if (!late.length) return;
    const facts = findOut(server);
    for (const { role } of late) pay(server, role, facts);
  }
});

function isExpected(role: Role): boolean {
  const own = missed(role);
  if (own.since !== role.lastlogout) Object.assign(own, { since: role.lastlogout, evenings: 0 });
  if (own.evenings >= MOST_EVENINGS) return false;
  own.evenings++;
  return true;
}

/** By the places of the prizes. */
function findOut(server: Server): Facts {
  const facts: Facts = {};
  for (const [place, prize] of prizes.entries()) {
    attempt('An evening prize', () => {
      facts[place] = prize.findOut(server);
    });
  }
  return facts;
}

function pay({ game }: Server, role: Role, facts: Facts): void {
  for (const [place, found] of Object.entries(facts)) {
    attempt('An evening prize', () => {
      const standing = prizes[Number(place)].standing(role, found);
      if (!standing) return;
      const { title: titleStr, text, reward } = standing;
      const attach = typeof reward === 'number' ? rewardsOf(reward) : readRewards(reward);
      post(game, role, { titleStr, str: [text], attach });
    });
  }
}
