import type { Kaiwu as Messages } from '../../../content/made/messages';
import { SETTING } from '../../../content/names';
import { part, type Role } from '../../world/roles';
import { rowsBy } from '../../world/row_index';
import { numbersIn, table } from '../../world/tables';
import { answer } from '../answers';
import { arm } from '../battle/armies';
import { buildingLevel } from '../city/buildings';
import { effect } from '../goods/effects';
import { payFor, trade } from '../goods/trade';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, existing, Refusal } from '../refusal';
import { strengthen } from './strength';
import { ownHero, tellMembers } from './team';

const { Kaiwu } = proto;

const HALL = 1;
const LEADER = 1;

/** The schools of thought that the player's own hero has understood; one at a time is worn. */
const insights = part<{ list: Messages.Kaiwu[] }>('insights', () => ({ list: [] }));

const worn = (role: Role) => insights(role).list.find(({ dressed }) => dressed);
const levelRow = rowsBy('cardsatorllv', 'itemid', 'lv');
const rankRow = rowsBy('cardsatorrank', 'job', 'itemid', 'lv');

/** What the own hero can do while an insight is worn. */
arm((role, { pos }) => {
  const insight = pos === LEADER ? worn(role) : undefined;
  const [ultimate, normal] = (insight && rankRow(role.job, insight.id, insight.rank)?.skill) ?? [];
  return ultimate && normal ? { skills: [ultimate, normal] } : {};
});

strengthen((role, { pos }) => {
  const insight = pos === LEADER ? worn(role) : undefined;
  return (insight && levelRow(insight.id, insight.lv)?.attr) ?? [];
});

answer(Kaiwu.MsgKaiwuInfoReq, player => player.send(Kaiwu.MsgKaiwuInfoRsp, insights(player.role)));

function checkOpen({ role }: Player): void {
  const [level, hall] = numbersIn(SETTING.insights);
  if (ownHero(role).lv < level || buildingLevel(role, HALL) < hall) throw new Refusal();
}

function insightOf(role: Role, id?: number): Messages.Kaiwu {
  return existing(insights(role).list.find(each => each.id === id));
}

/** Scrolls of a school teach each rank, the first as well. */
effect('INSIGHT', (player, scroll) => {
  const { role } = player;
  const [school] = table('item')[scroll.id].effectvalue!;
  checkOpen(player);
  const { list } = insights(role);
  const known = list.find(({ id }) => id === school);
  const rank = (known?.rank ?? 0) + scroll.count;
  if (scroll.count < 1 || !rankRow(role.job, school, rank)) throw new Refusal(ErrorId.AtMost);
  trade(player, { take: [scroll] });
  if (known) known.rank = rank;
  else list.push({ id: school, lv: 0, rank, dressed: false });
  player.send(Kaiwu.MsgKaiwuInfoRsp, { list });
});

answer(Kaiwu.MsgKaiwuLvUpReq, (player, { id }) => {
  checkOpen(player);
  const insight = insightOf(player.role, id);
  payFor(player, levelRow(insight.id, insight.lv)?.cost);
  insight.lv++;
  player.send(Kaiwu.MsgUpdateKaiwulvRsp, { id: insight.id, lv: insight.lv });
  if (insight.dressed) tellMembers(player, [LEADER]);
});

answer(Kaiwu.MsgKaiwuDressReq, (player, { id }) => {
  const { list } = insights(player.role);
  const chosen = insightOf(player.role, id);
  const isWorn = !chosen.dressed;
  for (const insight of list) insight.dressed = isWorn && insight === chosen;
  player.send(Kaiwu.MsgKaiwuDressRsp, { list });
  tellMembers(player, [LEADER]);
});
