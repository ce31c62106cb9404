import { WHOLE } from '../../../content/rules/attributes';
import type { CardlevelRow } from '../../../content/tables/heroes/heroes.rows';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { effect } from '../goods/effects';
import { readRewards } from '../goods/gains';
import { trade } from '../goods/trade';
import { showTasks } from '../main/tasks';
import { cardBonus } from '../offers/cards';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { type Hero, heroOf, ownHero, setLevel, tellHeroes } from './team';

/** How much surer the next try is after one that failed. */
const COMFORT = 500;

/** One try for one level. Who fails keeps nearly all of the price. */
answer(proto.Card.MsgStrengCardLvReq, (player, { uid }) => {
  const hero = heroOf(player.role, uid);
  const { cost = [], failloss = 0 } = stepOf(player, hero);
  const take = readRewards(cost[table('card')[hero.id].quality! - 1]);
  if (player.realm.random() * WHOLE < hero.levelUpRate + cardBonus(player, 'lv')) {
    trade(player, { take });
    setLevel(hero, hero.lv + 1);
  } else {
    const give = take.map(({ id, count }) => ({ id, count: count - Math.ceil((count * failloss) / WHOLE) }));
    trade(player, { take, give });
    comfort(hero, COMFORT);
  }
  tellHeroes(player, [hero]);
  if (hero === ownHero(player.role)) showTasks(player);
});

function comfort(hero: Hero, share: number): void {
  hero.levelUpRate = Math.min(WHOLE, hero.levelUpRate + share);
}

/** Nobody gets ahead of the player's own hero, nor beyond the last level. */
function stepOf({ role }: Player, hero: Hero): CardlevelRow {
  const own = ownHero(role);
  const levels = table('cardlevel');
  if (!levels[hero.lv + 1]) throw new Refusal(ErrorId.AtMost);
  if (hero !== own && hero.lv >= own.lv) throw new Refusal(ErrorId.LowLevel);
  return levels[hero.lv];
}

/** Pills that make the next level surer. None is taken that would do nothing. */
effect('RATEITEM', (player, { id, count }, [uid]) => {
  const hero = heroOf(player.role, Number(uid));
  const [pill, share] = stepOf(player, hero).rateupcost ?? [0, 0];
  if (id !== pill || hero.levelUpRate + share * (count - 1) >= WHOLE) throw new Refusal();
  trade(player, { take: [{ id, count }] });
  comfort(hero, share * count);
  tellHeroes(player, [hero]);
});
