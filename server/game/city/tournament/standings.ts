/*
 * Answers requests for the first and second rankings of a server's tournament, and sends each
 * winner a single prize letter in the evening. Requests only look at the tournament; paying opens
 * it for writing, because it sets `isPaid`. The ranked lists are turned into lists of role ids,
 * and a role's position in each picks the reward row of that stage.
 */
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
import { lookAtTournament, tournament } from './tournament';

gives(BUTTON.tournament, 'firstrwd.reward', 'secrwd.reward', 'finalrwd.reward');

const { FightParty } = proto;

/** Who stands further behind sees the own place besides. */
const LISTED = 100;
/**
 * The order counts: position plus 1 is the `group` in `finalrwd`, and it must match the order of
 * `finals`.
 */
const GROUPS = ['天组', '地组', '人组'];

answer(FightParty.MsgGetServRankReq, player => {
  const { first } = lookAtTournament(player);
  const placed = first.map(({ head, ...score }, place) => ({ ...score, rank: place + 1 }));
  // Ranks are given before this filter, so a player in place 250 gets 101 rows, the last with rank
  // 250.
  const list = placed.filter(({ roleId, rank }) => rank <= LISTED || roleId === player.role.roleId);
  player.send(FightParty.MsgGetServRankRsp, { total: first.length, list });
});

answer(FightParty.MsgSecRankReq, player => {
  const list = lookAtTournament(player).second.map(({ head, lv, ...score }) => score);
  player.send(FightParty.MsgSecRankRsp, { list });
});

const rowsOf = (rows: Record<string, FirstrwdRow>, group = 1) => Object.values(rows).filter(row => row.group === group);

const STAGES = [
  { name: '初赛', rows: rowsOf(table('firstrwd')) },
  { name: '复赛', rows: rowsOf(table('secrwd')) },
  ...GROUPS.map((name, place) => ({ name, rows: rowsOf(table('finalrwd'), place + 1) })),
];

/** One letter for all the stages that somebody has come to. */
eveningPrize(
  server => {
    const own = tournament(server);
    // Without finals nothing is marked, so a later call can still pay.
    if (own.isPaid || !own.finals.length) return [];
    own.isPaid = true;
    // Same order as `STAGES`, since the index of a list picks its stage there.
    return [own.first, own.second, ...own.finals].map(list => list.map(({ roleId }) => roleId));
  },
  ({ roleId }, lists) => {
    const won = lists.flatMap((list, stage) => {
      const { name, rows } = STAGES[stage];
      // A role that is not in the list gets 0; real places begin at 1.
      const place = list.indexOf(roleId) + 1;
      const row = rows.find(({ rank }) => isWithin(place, rank));
      return row ? { text: `${name}${placesText(place)}`, reward: row.reward! } : [];
    });
    if (!won.length) return undefined;
    const text = `主公在比武大会中位列${won.map(each => each.text).join('、')}，奖励请查收。`;
    const things = totals(won.flatMap(({ reward }) => rewardsOf(reward)));
    return { title: '比武大会奖励', text, reward: things.map(thing => ({ type: 'item', ...thing })) };
  },
);
