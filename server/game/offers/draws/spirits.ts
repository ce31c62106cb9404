/*
 * Sells one or ten draws from three grades of prizes while the weekly season lasts. The same
 * GRADES feed the season's rules and `draw`, so what is listed is what can be drawn. A request
 * first draws, then pays and receives the totals in one `trade`, and returns the prizes one by
 * one.
 */
import { ACTIVITY, BUTTON, ITEM } from '../../../../content/names';
import { hatching as rules } from '../../../../content/rules/activities/hatching';
import { season, seasonOf } from '../../../world/calendar';
import { table } from '../../../world/tables';
import { drawing, draws } from '../../goods/draws';
import { readRewards } from '../../goods/gains';
import { totals, trade } from '../../goods/trade';
import { ErrorId, Refusal } from '../../refusal';
import { type Grade, luck } from './luck';
import { each } from './rings';

/**
 * Carried by the first grade alone, so the other two have no draw at which they are certain.
 */
const { limitid: sure } = table('draw')[7];

const GRADES: Grade<readonly [id: number, count: number]>[] = [
  { chance: 1.5, prizes: [[ITEM.zhugeLiangToken, 20]], sure },
  {
    chance: 9,
    prizes: [
      [ITEM.eliteOrder, 2],
      [ITEM.scholarCard, 2],
      [ITEM.awakeningStone, 30],
    ],
  },
  {
    chance: 89.5,
    prizes: each(
      40,
      ITEM.rankPill,
      ITEM.martialNotes,
      ITEM.refiningStone,
      ITEM.starJade,
      ITEM.quenchingOil,
      ITEM.soulSand,
      ITEM.diviningSticks,
    ),
  },
];
/** What is sure to come is marked as rare, by the highest of these. */
const QUALITIES = [5, 4, 3];

season({
  actId: ACTIVITY.hatching,
  every: 'week',
  to: 4,
  rules: GRADES.flatMap(({ prizes }, grade) =>
    prizes.map(([id, count]) => rules.prize({ id, quality: QUALITIES[grade], count })),
  ),
});

const { draw, missed } = luck('Spirits');

// The keys are rows of the `draw` table: row 7 buys one draw, row 8 ten. The price is read from
// that row, so the map and the table must agree.
drawing(BUTTON.spirits, { 7: 1, 8: 10 }, (player, row, times) => {
  if (!seasonOf(player.realm, ACTIVITY.hatching)) throw new Refusal(ErrorId.Over);
  const list = Array.from({ length: times }, () => {
    const [id, count] = draw(player, GRADES);
    return { id, count };
  });
  trade(player, { take: readRewards(table('draw')[row].consume!), give: totals(list) });
  draws(player.role).fLowTimes = missed(player);
  return list;
});
