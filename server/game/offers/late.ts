import type { Common } from '../../../content/made/messages';
import { DAYS_A_WEEK, mondayOf } from '../../../content/rules/days';
import { activity, seasonOf } from '../../world/calendar';
import type { Role } from '../../world/roles';
import { appointment } from '../appointments';
import { greet } from '../arrival';
import type { Server } from '../diary';
import { post } from '../goods/mail';
import { totals } from '../goods/trade';
import type { Player } from '../player';

export type Owner = Pick<Player, 'role' | 'realm'>;
/** Somebody who need not be there. */
export type Absent = Server & { role: Role };

/** What can be bought or claimed again each day or week of a season. */
export type Again = 'day' | 'week';

/**
 * For how long rewards of an activity can be claimed: the season and the days after it, or a single day or week. Each
 * round has another name, and none while the activity is closed.
 */
export function roundOf({ role, realm }: Owner, actId: number, every?: Again): { name: string; end: number } {
  const season = seasonOf(realm, actId, true, role);
  if (!season) return { name: '', end: realm.clock.seconds() };
  const { showTimeE: end } = activity(realm, actId, role)!;
  if (!every) return { name: season, end };
  const today = realm.clock.day();
  const [first, length] = every === 'day' ? [today, 1] : [mondayOf(today), DAYS_A_WEEK];
  return { name: `${season} ${first}`, end: Math.min(end, realm.clock.startOf(first + length)) };
}

const TEXT = '主公所得之赏尚未领取，今随信奉上，敬请查收。';

/**
 * What nobody claimed in time comes by mail. `takeLate` takes it from where it waits, all but that of the present round.
 * Call what this gives before something begins to wait for a player, with the second in which it will be late.
 */
export function byMail(name: string, title: string, takeLate: (owner: Owner) => Common.Reward[]) {
  function send({ game, realm }: Pick<Server, 'game' | 'realm'>, role: Role): void {
    const attach = totals(takeLate({ role, realm }));
    if (attach.length) post(game, role, { titleStr: title, str: [TEXT], attach });
  }
  const lateness = appointment(name, (server, roleId) => {
    const role = server.realm.roles.byId(roleId);
    if (role) send(server, role);
  });
  // a season may have been moved
  greet(player => send(player, player.role));
  return (owner: Absent, end: number): void => {
    send(owner, owner.role);
    lateness.set(owner, owner.role.roleId, end);
  };
}
