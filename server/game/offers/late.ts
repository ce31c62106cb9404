import type { Common } from '../../../content/made/messages';
import { mondayOf } from '../../../content/rules/days';
import { seasonOf } from '../../world/calendar';
import type { Role } from '../../world/roles';
import { greet } from '../arrival';
import { chore } from '../chores';
import { happens, type Server } from '../diary';
import { post } from '../goods/mail';
import { totals } from '../goods/trade';
import type { Player } from '../player';

export type Owner = Pick<Player, 'role' | 'realm'>;
/** Somebody who need not be there. */
export type Absent = Server & { role: Role };

/** What can be bought or claimed again each day or week of a season. */
export type Again = 'day' | 'week';

/**
 * The round in which rewards of an activity can be claimed now: the season and the days after it, or a single day or week
 * of these. Nothing while the activity is closed.
 */
export function roundOf({ role, realm }: Owner, actId: number, every?: Again): string {
  const season = seasonOf(realm, actId, true, role);
  if (!season || !every) return season;
  const today = realm.clock.day();
  return `${season} ${every === 'day' ? today : mondayOf(today)}`;
}

const TEXT = '主公所得之赏尚未领取，今随信奉上，敬请查收。';

type Send = (owner: Pick<Absent, 'game' | 'realm' | 'role'>) => void;

const senders: Send[] = [];

const sendAll = chore('late', ({ game, realm }, roleId) => {
  const role = realm.roles.byId(roleId);
  if (role) for (const send of senders) send({ game, realm, role });
});

happens({
  at: [0],
  act(server) {
    const players = server.game.playersOn(server.serverId);
    sendAll(
      server,
      players.map(({ role }) => role.roleId),
    );
  },
});

/**
 * What nobody claimed in time comes by mail, as soon as the player is there. `takeLate` takes it from where it waits, all
 * but that of the present round. Call what this gives before something begins to wait for a player.
 */
export function byMail(title: string, takeLate: (owner: Owner) => Common.Reward[]) {
  const send: Send = ({ game, realm, role }) => {
    const attach = totals(takeLate({ role, realm }));
    if (attach.length) post(game, role, { titleStr: title, str: [TEXT], attach });
  };
  senders.push(send);
  greet(send);
  return send;
}
