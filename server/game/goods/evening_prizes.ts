import { SECOND } from '../../../content/rules/time';
import type { Rewards } from '../../../content/tables/forms';
import { attempt } from '../../world/disk/unit';
import { part, type Role, removePart } from '../../world/roles';
import { table } from '../../world/tables';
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

type Prize = (server: Server) => (role: Role) => Standing | undefined;

/** Row of `refreshlist`. */
const EVENING = 18;
/** Who was away for longer gets no more. */
const MOST_EVENINGS = 7;

const prizes: Prize[] = [];
/** Evenings since the role was last there. */
const missed = part('missedEvenings', () => ({ since: 0, evenings: 0 }));

/** Pays who stands somewhere in the evening, by mail. What holds for all of a server is found out once. */
export function eveningPrize(prize: Prize): void {
  prizes.push(prize);
}

happens({
  at: table('refreshlist')[EVENING].time,
  latest: MOST_EVENINGS,
  act(server) {
    payAll(server, server.realm.roles.on(server.serverId).filter(isExpected));
  },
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
    payAll(
      server,
      owed.filter(({ evenings }) => evenings >= evening).map(({ role }) => role),
    );
  }
});

function payAll(server: Server, roles: readonly Role[]): void {
  if (!roles.length) return;
  for (const prize of prizes) attempt('An evening prize', () => pay(server, prize, roles));
}

function isExpected(role: Role): boolean {
  const own = missed(role);
  if (own.since !== role.lastlogout) Object.assign(own, { since: role.lastlogout, evenings: 0 });
  if (own.evenings >= MOST_EVENINGS) return false;
  own.evenings++;
  return true;
}

function pay(server: Server, prize: Prize, roles: readonly Role[]): void {
  const standingOf = prize(server);
  for (const role of roles) {
    const standing = standingOf(role);
    if (!standing) continue;
    const { title: titleStr, text, reward } = standing;
    const attach = typeof reward === 'number' ? rewardsOf(reward) : readRewards(reward);
    post(server.game, role, { titleStr, str: [text], attach });
  }
}
