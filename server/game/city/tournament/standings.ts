import { BUTTON } from '../../../../content/names';
import { isWithin } from '../../../../content/rules/bands';
import { placesText } from '../../../../content/rules/terms';
import type { FirstrwdRow } from '../../../../content/tables/war/trials.rows';
import { table } from '../../../world/tables';
import { answer } from '../../answers';
import { eveningPrize } from '../../goods/evening_prizes';
import { rewardsOf } from '../../goods/gains';
import { totals } from '../../goods/trade';
import { gives } from '../../goods/ways';
import { proto } from '../../protocol';
import { tournament } from './tournament';

gives(BUTTON.tournament, 'firstrwd.reward', 'secrwd.reward', 'finalrwd.reward');

const { FightParty } = proto;

/** Who stands further behind sees the own place besides. */
const LISTED = 100;
const GROUPS = ['天组', '地组', '人组'];

answer(FightParty.MsgGetServRankReq, player => {
  const { first } = tournament(player);
  const placed = first.map(({ head, ...score }, place) => ({ ...score, rank: place + 1 }));
  const list = placed.filter(({ roleId, rank }) => rank <= LISTED || roleId === player.role.roleId);
  player.send(FightParty.MsgGetServRankRsp, { total: first.length, list });
});

answer(FightParty.MsgSecRankReq, player => {
  const list = tournament(player).second.map(({ head, lv, ...score }) => score);
  player.send(FightParty.MsgSecRankRsp, { list });
});

const rowsOf = (rows: Record<string, FirstrwdRow>, group = 1) => Object.values(rows).filter(row => row.group === group);

/** One letter for all the stages that somebody has come to. */
eveningPrize(server => {
  const own = tournament(server);
  const { first, second, finals, isPaid } = own;
  if (isPaid || !finals.length) return () => undefined;
  own.isPaid = true;
  const stages = [
    { name: '初赛', list: first, rows: rowsOf(table('firstrwd')) },
    { name: '复赛', list: second, rows: rowsOf(table('secrwd')) },
    ...finals.map((list, place) => ({ name: GROUPS[place], list, rows: rowsOf(table('finalrwd'), place + 1) })),
  ];
  return ({ roleId }) => {
    const won = stages.flatMap(({ name, list, rows }) => {
      const place = list.findIndex(each => each.roleId === roleId) + 1;
      const row = rows.find(({ rank }) => isWithin(place, rank));
      return row ? { text: `${name}${placesText(place)}`, reward: row.reward! } : [];
    });
    if (!won.length) return undefined;
    const places = won.map(({ text }) => text).join('、');
    const text = `主公在比武大会中位列${places}，奖励请查收。`;
    const things = totals(won.flatMap(({ reward }) => rewardsOf(reward)));
    return { title: '比武大会奖励', text, reward: things.map(thing => ({ type: 'item', ...thing })) };
  };
});
