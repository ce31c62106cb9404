/*
 * Sends the client the full record of its role, refreshes the daily values each morning, and pays
 * a salary once a day. The record is put together from the world's view of the person, the purse,
 * and fixed values for fields that nothing here changes.
 */
import { BUTTON, CURRENCY } from '../../../content/names';
import { part } from '../../world/roles';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import { showGains, tellAttributes } from '../goods/gains';
import { purse } from '../goods/purse';
import { trade } from '../goods/trade';
import { gives } from '../goods/ways';
import { ownHero } from '../heroes/team';
import { hasPaid } from '../offers/purchases';
import { whileOpen } from '../openings';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { giftsToday } from '../social/legion/membership';

gives(null, CURRENCY.coin);

const FULL_ENERGY = 100;
/** What the record has, and nothing in the game changes. */
const UNCHANGED = {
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
/** What a role earns by its level, and not by its cities. */
const BY_LEVEL = 1;
/**
 * Day 0 means never paid, so the first claim passes on any later day.
 */
const salary = part('salary', () => ({ lastDay: 0 }));

answer(proto.Role.MsgRoleDataReq, player => {
  const { role, realm } = player;
  const { roleId, serverId } = role;
  const { name, sex, job, lv, head, title, power, riselv, aid, aname, allipos } = realm.people.who(role);
  // Later entries win: a field of the purse replaces one of the same name in `UNCHANGED`.
  player.send(proto.Role.MsgRoleDataRsp, {
    ...UNCHANGED,
    roleId,
    name,
    sex,
    job,
    lv,
    head,
    title,
    power,
    riselv,
    aid,
    aname,
    allipos,
    ...purse(role),
    drawcoin: purse(role).drawpoint,
    contricount: giftsToday({ role, realm }).count,
    energy: FULL_ENERGY,
    isrecharge: hasPaid(role) ? 1 : 0,
    openSerDay: realm.servers.age(serverId),
    realServId: serverId,
  });
});

eachMorning(player => {
  // A new day has begun, so the count of today's gifts is back at 0.
  tellAttributes(player, { openSerDay: player.realm.servers.age(player.serverId), contricount: 0 });
});

/** The salary of the day. */
answer(
  proto.Role.MsgGetAlmsRwdReq,
  whileOpen(BUTTON.salary, player => {
    const { role, realm } = player;
    const today = realm.clock.day();
    if (salary(role).lastDay >= today) throw new Refusal(ErrorId.UsedUp);
    // The player's own hero sets the pay: at level 30 it is 2000 * 30 = 60000 coins.
    const list = [{ id: CURRENCY.coin, count: COINS_PER_LEVEL * ownHero(role).lv }];
    trade(player, { give: list });
    // The day is noted only after the trade, so a trade that throws does not use up the claim.
    salary(role).lastDay = today;
    player.send(proto.Role.MsgGetAlmsRwdRsp, { type: BY_LEVEL });
    showGains(player, list);
  }),
);
