import { BUTTON } from '../../../../content/names';
import { outcome } from '../../../../content/rules/draws';
import { table } from '../../../world/tables';
import { drawing, draws } from '../../goods/draws';
import { readRewards } from '../../goods/gains';
import { totals, trade } from '../../goods/trade';
import { gives } from '../../goods/ways';
import type { Player } from '../../player';

gives(BUTTON.treasures, 'drawshow.cruiseskill');

const treasures = Object.values(table('drawshow')).flatMap(({ cruiseskill: id, count = 1, rate = 0 }) =>
  id ? [{ id, count, rate }] : [],
);
const RAREST = Math.min(...treasures.map(({ rate }) => rate));
const gems = treasures.filter(({ rate }) => rate === RAREST);

drawing(BUTTON.treasures, { 3: 1, 4: 10 }, (player, row, count) => {
  const list = Array.from({ length: count }, () => find(player, table('draw')[row].limitid!));
  trade(player, { take: readRewards(table('draw')[row].consume!), give: totals(list) });
  return list;
});

/** One of the rarest comes at the latest with the draw of that number since the last one. */
function find({ role, realm }: Player, sure: number) {
  const counted = draws(role);
  const isSure = counted.cLowTimes + 1 >= sure;
  const chances = (isSure ? gems : treasures).map(each => [each, isSure ? 100 / gems.length : each.rate] as const);
  const found = outcome(chances, realm.random());
  counted.cLowTimes = gems.includes(found) ? 0 : counted.cLowTimes + 1;
  return { id: found.id, count: found.count };
}
