import { ACTIVITY } from '../../../content/names';
import { festivalOn } from '../../../content/rules/days';
import { spenderPrizes } from '../../../content/rules/rankings';
import { firstDayOf, season, seasonOf } from '../../world/calendar';
import { answer } from '../answers';
import { doneBy } from '../deeds';
import { proto } from '../protocol';
import { rankSeason } from './season_ranking';

/** There is one at a time: a festival has its own. */
const CONTESTS = [
  {
    actId: ACTIVITY.monthSpenders,
    type: 108,
    name: '消费排行',
    every: 'month',
    from: 25,
    isDay: (day: number) => !festivalOn(day),
  },
  { actId: ACTIVITY.festivalSpenders, type: 109, name: '豪掷榜', every: 'festival' },
] as const;

for (const { actId, type, name, ...days } of CONTESTS) {
  season({ actId, ...days, rules: spenderPrizes });
  rankSeason({ actId, type, name, value: (person, ...days) => person.done('spent', ...days) });
}

/** What the player has spent while an activity runs, whichever it is. */
answer(proto.Activity.MsgCostGoldReq, (player, { actId = 0 }) => {
  const season = seasonOf(player.realm, actId);
  const count = season ? doneBy(player.role, 'spent', firstDayOf(season)) : 0;
  player.send(proto.Activity.MsgCostGoldRsp, { count });
});
