import type { Gear as Messages } from '../../../content/made/messages';
import { BUTTON, SETTING } from '../../../content/names';
import { part } from '../../world/roles';
import { rowsBy } from '../../world/row_index';
import { setting, table } from '../../world/tables';
import { answer } from '../answers';
import { arm } from '../battle/armies';
import { effect } from '../goods/effects';
import { owned, payFor, trade } from '../goods/trade';
import { whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, existing, Refusal } from '../refusal';
import { strengthen } from './strength';
import { tellTeam } from './team';

const { Gear } = proto;

/** War machines, one of which goes into battle, and the links between them. */
const machines = part<{ list: Messages.Gear[]; fetters: Messages.Fetter[] }>('machines', () => ({
  list: [],
  fetters: [],
}));

const levelRow = rowsBy('jiguanshulv', 'itemid', 'level');
const starRow = rowsBy('jiguanshustar', 'itemid', 'star');
const linkRow = rowsBy('jiguanshulink', 'type', 'star');

arm(role => ({ machine: machines(role).list.find(({ dressed }) => dressed)?.id }));

strengthen(role => {
  const { list, fetters } = machines(role);
  return [
    ...list.flatMap(({ id, lv, star }) => [...(levelRow(id, lv)?.attr ?? []), ...(starRow(id, star)?.attr ?? [])]),
    ...fetters.flatMap(({ type, star }) => linkRow(type, star)?.attr ?? []),
  ];
});

answer(Gear.MsgGearInfoReq, player => player.send(Gear.MsgGearInfoRsp, machines(player.role)));

function machineWith({ role }: Player, id?: number): Messages.Gear {
  return existing(machines(role).list.find(each => each.id === id));
}

/** The item itself is set up, once. */
const setUp = whileOpen(BUTTON.machines, (player, id: number) => {
  const { list } = machines(player.role);
  if (list.some(machine => machine.id === id)) throw new Refusal(ErrorId.Owned);
  trade(player, { take: [{ id, count: 1 }] });
  const machine = { id, lv: 1, exp: 0, star: 0, dressed: false };
  list.push(machine);
  player.send(Gear.MsgGearDressRsp, { list: [machine] });
  tellTeam(player);
});
for (const id of Object.keys(table('jiguanshu')).map(Number)) effect(id, player => setUp(player, id));

/** It goes into battle in place of the other one, or stays behind. */
answer(Gear.MsgGearDressReq, (player, { id }) => {
  const chosen = machineWith(player, id);
  const { list } = machines(player.role);
  const goes = !chosen.dressed;
  for (const machine of list) machine.dressed = goes && machine === chosen;
  player.send(Gear.MsgGearDressRsp, { list });
});

// ---- levels

answer(
  Gear.MsgGearLvUpReq,
  whileOpen(BUTTON.machines, (player, { id, lv = 1 }) => {
    const machine = machineWith(player, id);
    if (lv < 1 || !levelRow(machine.id, machine.lv + 1)) throw new Refusal(ErrorId.AtMost);
    const meal = mealFor(player, startOf(machine, lv) - machine.exp);
    if (!meal.length) throw new Refusal(ErrorId.TooPoor);
    trade(player, { take: meal });
    machine.exp += meal.reduce((sum, { id, count }) => sum + count * experienceOf(id), 0);
    while (startOf(machine, 1) <= machine.exp && levelRow(machine.id, machine.lv + 1)) machine.lv++;
    player.send(Gear.MsgGearLvUpRsp, { id: machine.id, lv: machine.lv, exp: machine.exp });
    tellTeam(player);
  }),
);

/** Experience with which a machine has risen by so many levels, or to the last one. */
function startOf({ id, lv }: Messages.Gear, levels: number): number {
  let level = lv;
  while (level < lv + levels && levelRow(id, level + 1)) level++;
  return levelRow(id, level)?.lowexp ?? 0;
}

const experienceOf = (item: number) => table('item')[item].effectvalue![0];

/** Food for so much experience, as far as the player has it: the best first, and a little too much at most. */
function mealFor(player: Player, experience: number) {
  const foods = setting(SETTING.machineFeed)
    .map(Number)
    .sort((one, other) => experienceOf(other) - experienceOf(one));
  let missing = experience;
  const meal = foods.map(id => {
    const count = Math.min(owned(player, id), Math.floor(missing / experienceOf(id)));
    missing -= count * experienceOf(id);
    return { id, count };
  });
  const last = meal.findLast(({ id, count }) => count < owned(player, id));
  if (missing > 0 && last) last.count++;
  return meal.filter(({ count }) => count);
}

// ---- stars and links

answer(
  Gear.MsgGearStarUpReq,
  whileOpen(BUTTON.machines, (player, { id }) => {
    const machine = machineWith(player, id);
    payFor(player, starRow(machine.id, machine.star)?.consume);
    machine.star++;
    player.send(Gear.MsgGearStarUpRsp, { id: machine.id, star: machine.star });
    tellTeam(player);
  }),
);

/** Two machines that are there work together; the link gets a star when both have more than it. */
answer(
  Gear.MsgGearFettersReq,
  whileOpen(BUTTON.machines, (player, { type = 0 }) => {
    const { fetters } = machines(player.role);
    const link = fetters.find(each => each.type === type);
    const star = link ? link.star + 1 : 0;
    const { itemid = [] } = linkRow(type, star) ?? {};
    const linked = itemid.map(id => machineWith(player, id));
    if (!linked.length || linked.some(machine => machine.star < star)) throw new Refusal();
    if (link) link.star = star;
    else fetters.push({ type, star });
    player.send(Gear.MsgGearFettersRsp, { type, star });
    tellTeam(player);
  }),
);
