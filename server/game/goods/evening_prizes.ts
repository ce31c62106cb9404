import { attempt } from '../../world/disk/unit';
import { part, type Role } from '../../world/roles';
import { table } from '../../world/tables';
import { happens, type Server } from '../diary';
import { rewardsOf } from './gains';
import { post } from './mail';

/** What somebody gets for where they stand: nothing, or a row of `reward`. */
interface Standing {
  title: string;
  text: string;
  reward: number;
}

type Prize = (server: Server) => (role: Role) => Standing | undefined;

/** Row of `refreshlist`. */
const EVENING = 18;
/** Who was away for longer gets no more. */
const MOST_EVENINGS = 7;

const prizes: Prize[] = [];
/** Evenings since the role was last there. */
const missed = part('eveningPrizes', () => ({ since: 0, evenings: 0 }));

/** Pays who stands somewhere in the evening, by mail. What holds for all of a server is found out once. */
export function eveningPrize(prize: Prize): void {
  prizes.push(prize);
}

happens({
  at: table('refreshlist')[EVENING].time,
  latest: MOST_EVENINGS,
  act(server) {
    const roles = server.realm.roles.on(server.serverId).filter(isExpected);
    for (const prize of prizes) attempt('An evening prize', () => pay(server, prize, roles));
  },
});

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
    post(server.game, role, { titleStr, str: [text], attach: rewardsOf(reward) });
  }
}
