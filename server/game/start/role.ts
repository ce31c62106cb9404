import { BUTTON } from '../../../content/names';
import { part } from '../../world/roles';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import { showGains, tellAttributes } from '../goods/gains';
import { COIN, purse } from '../goods/purse';
import { trade } from '../goods/trade';
import { ownHero, power } from '../heroes/team';
import { hasPaid } from '../offers/purchases';
import { whileOpen } from '../openings';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { titleOf } from '../social/appearance';
import { headOf } from '../social/identity';
import { giftsToday, standing } from '../social/legion/membership';
import { passes } from '../war/pass_progress';

const FULL_ENERGY = 100;
/** Features that will count here are still to come. */
const NOTHING_YET = {
  viplv: 0,
  mergeSerDay: 0,
  drilllimit: 0,
  specialtyLimit: 0,
  taskpoint: 0,
  dailypoint: 0,
  homeId: 0,
  totalAck: 0,
  hp: 0,
  robCount: 0,
  leaveTime: 0,
  bossTime: 0,
  integral: 0,
  jade: 0,
};

const COINS_PER_LEVEL = 2000;
/** What a role earns by its rank; cities will pay another one. */
const BY_LEVEL = 1;
const salary = part('salary', () => ({ lastDay: 0 }));

answer(proto.Role.MsgRoleDataReq, player => {
  const { role, realm } = player;
  const { roleId, name, sex, job, serverId } = role;
  const { lv } = ownHero(role);
  const { aid, aname, allipos } = standing(role);
  player.send(proto.Role.MsgRoleDataRsp, {
    ...NOTHING_YET,
    riselv: passes(role).riseLv,
    ...purse(role),
    drawcoin: purse(role).drawpoint,
    aid,
    aname,
    allipos,
    contricount: giftsToday({ role, realm }).count,
    roleId,
    name,
    sex,
    job,
    lv,
    head: headOf(role),
    title: titleOf(role),
    power: power(role),
    energy: FULL_ENERGY,
    isrecharge: hasPaid(role) ? 1 : 0,
    openSerDay: realm.servers.age(serverId),
    realServId: serverId,
  });
});

eachMorning(player => {
  tellAttributes(player, { openSerDay: player.realm.servers.age(player.serverId), contricount: 0 });
});

/** The salary of the day. */
answer(
  proto.Role.MsgGetAlmsRwdReq,
  whileOpen(BUTTON.salary, player => {
    const { role, realm } = player;
    const today = realm.clock.day();
    if (salary(role).lastDay >= today) throw new Refusal(ErrorId.NoReward);
    const list = [{ id: COIN, count: COINS_PER_LEVEL * ownHero(role).lv }];
    trade(player, { give: list });
    salary(role).lastDay = today;
    player.send(proto.Role.MsgGetAlmsRwdRsp, { type: BY_LEVEL });
    showGains(player, list);
  }),
);
