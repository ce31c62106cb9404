/*
 * Awakens a hero by using up others and the items his next row asks for. Everything is checked
 * before `trade` takes the price, and he rises after it, so a refusal changes nothing.
 */
import { SETTING } from '../../../content/names';
import { awakeningPlaces, nextAwakening } from '../../../content/rules/awakening';
import { numbersIn, table } from '../../world/tables';
import { answer } from '../answers';
import { readRewards } from '../goods/gains';
import { trade } from '../goods/trade';
import { chosen } from '../lists';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import { heroOf, ownHero, team, tellHeroes } from './team';

answer(proto.Card.MsgCardAwakenReq, (player, { uid, consumeUid }) => {
  const { role } = player;
  const hero = heroOf(role, uid);
  const [level, , stars] = numbersIn(SETTING.awakening);
  const row = nextAwakening(table, hero);
  if (!row || ownHero(role).lv < level || hero.star < stars) throw new Refusal();
  const offered = chosen(team(role).heroes, consumeUid);
  const left = [...offered];
  // `consumeUid` lists heroes in the order of the places, and each place cuts its `count` from the
  // front. With places for 1 and 4, five must come: a shorter list fails on the count, and a
  // longer one leaves somebody in `left`.
  const isFilled = awakeningPlaces(table, row).every(({ count, fits }) => {
    const here = left.splice(0, count);
    return here.length === count && here.every(fits);
  });
  if (!isFilled || left.length || offered.includes(hero)) throw new Refusal();
  const heroes = offered.map(({ uid: each, id }) => ({ uid: each, id, count: 1 }));
  trade(player, { take: [...readRewards(row.consumes ?? []), ...heroes] });
  hero.awaken++;
  tellHeroes(player, [hero]);
});
