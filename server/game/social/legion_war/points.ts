import { BUTTON } from '../../../../content/names';
import { table } from '../../../world/tables';
import { answer } from '../../answers';
import type { Server } from '../../diary';
import { rewardsOf, showGains } from '../../goods/gains';
import { post } from '../../goods/mail';
import { totals, trade } from '../../goods/trade';
import { gives } from '../../goods/ways';
import { whileOpen } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, existing, Refusal } from '../../refusal';
import { type Fighter, warOf } from './war';

gives(BUTTON.legion, 'warpointrwd.reward');

const { AllianceWar } = proto;

const rows = Object.entries(table('warpointrwd')).map(([id, row]) => ({ id: Number(id), ...row }));

/** What the points of the last war have earned, and nobody has claimed yet. */
const earned = ({ point, claimed }: Fighter) =>
  rows.filter(({ id, condition = 0 }) => condition <= point && !claimed.includes(id));

function tellClaimed(player: Player): void {
  const { claimed: list = [] } = warOf(player).fighters[player.role.roleId] ?? {};
  player.send(AllianceWar.MsgGetPointRwdInfoRsp, { list });
}

answer(AllianceWar.MsgGetPointRwdInfoReq, tellClaimed);

answer(
  AllianceWar.MsgGetWarPointRwdReq,
  whileOpen(BUTTON.legion, (player, { pos = 0 }) => {
    const own = warOf(player).fighters[player.role.roleId];
    const { id, reward = 0 } = existing(rows[pos - 1]);
    if (!own || !earned(own).some(row => row.id === id)) throw new Refusal(ErrorId.NoReward);
    own.claimed.push(id);
    const things = rewardsOf(reward);
    trade(player, { give: things });
    showGains(player, things);
    tellClaimed(player);
  }),
);

/** Before the next war begins. */
export function payUnclaimed({ game, realm, serverId }: Server): void {
  for (const fighter of Object.values(warOf({ realm, serverId }).fighters)) {
    const role = fighter.isPlayed && realm.roles.byId(fighter.roleId);
    const things = totals(earned(fighter).flatMap(({ reward = 0 }) => rewardsOf(reward)));
    if (!role || !things.length) continue;
    const str = ['主公上场军团战的积分奖励尚未领取，现一并奉上。'];
    post(game, role, { titleStr: '军团战积分奖励', str, attach: things });
  }
}
