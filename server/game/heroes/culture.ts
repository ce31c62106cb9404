import type { Common } from '../../../content/made/messages';
import { STUDY_QUALITY, STUDY_STEPS } from '../../../content/rules/tracks';
import type { CardadvanceRow, CardstarRow } from '../../../content/tables/heroes/heroes.rows';
import { rowsBy } from '../../world/row_index';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { readRewards } from '../goods/gains';
import { type Price, trade, turnBack } from '../goods/trade';
import { gives } from '../goods/ways';
import type { Player } from '../player';
import { proto } from '../protocol';
import { existing, Refusal } from '../refusal';
import { type Hero, heroOf, isTrained, tellHeroes } from './team';

gives(null, 'cardstudy.resetrwd');

const { Card } = proto;

/** Who or what is used up for a step. */
interface Offer {
  uid?: number;
  consumeUid?: number;
  superConsume?: Partial<Common.Reward>;
}

/** The price of a hero's next step; the player's own hero has rows of his own. After the last step there is none. */
function stepOf<Row extends CardadvanceRow | CardstarRow>(
  rows: Record<string, Row>,
  { id }: Hero,
  reached: number,
): Row {
  const { quality, lead = 0 } = table('card')[id];
  return existing(Object.values(rows).find(row => row.quality === quality && row.lead === lead && row.lv === reached));
}

/** An item that stands in for a hero, or a hero who was never raised himself. */
function fodderOf({ role }: Player, hero: Hero, offer: Offer, standIn: string, fits: (other: Hero) => boolean): Price {
  const { consumeUid, superConsume } = offer;
  if (superConsume?.id) {
    const { effecttype, quality } = table('item')[superConsume.id] ?? {};
    if (effecttype !== standIn || quality !== table('card')[hero.id].quality) throw new Refusal();
    return { id: superConsume.id, count: 1 };
  }
  const eaten = heroOf(role, consumeUid);
  if (eaten === hero || isTrained(eaten) || !fits(eaten)) throw new Refusal();
  return { uid: eaten.uid, id: eaten.id, count: 1 };
}

answer(Card.MsgStrengCardRankReq, (player, request) => {
  const hero = heroOf(player.role, request.uid);
  const { cost = [], samequality, quality } = stepOf(table('cardadvance'), hero, hero.rank);
  const fits = ({ id }: Hero) => table('card')[id].quality === quality;
  const fodder = samequality ? [fodderOf(player, hero, request, 'SUPERCARDRANK', fits)] : [];
  trade(player, { take: [...readRewards(cost), ...fodder] });
  hero.rank++;
  tellHeroes(player, [hero]);
});

answer(Card.MsgStrengCardStarReq, (player, request) => {
  const hero = heroOf(player.role, request.uid);
  const { cost = [], samename } = stepOf(table('cardstar'), hero, hero.star);
  const fits = ({ id }: Hero) => id === hero.id;
  const fodder = samename ? [fodderOf(player, hero, request, 'SUPERCARDSTAR', fits)] : [];
  trade(player, { take: [...readRewards(cost), ...fodder] });
  hero.star++;
  tellHeroes(player, [hero]);
});

// ---- studies

const lessonRow = rowsBy('cardstudy', 'layer', 'lv');

function lessonOf({ study }: Hero) {
  const [layer, step] = [Math.floor(study / STUDY_STEPS), study % STUDY_STEPS];
  return lessonRow(layer, step);
}

answer(Card.MsgCardStudyReq, (player, { uid }) => {
  const hero = heroOf(player.role, uid);
  const cost = lessonOf(hero)?.cost;
  if (!cost || table('card')[hero.id].quality! < STUDY_QUALITY) throw new Refusal();
  trade(player, { take: readRewards(cost) });
  hero.study++;
  tellHeroes(player, [hero]);
});

answer(Card.MsgResetCardStudyReq, (player, { uid }) => {
  const hero = heroOf(player.role, uid);
  const { resetcost, resetrwd } = lessonOf(hero) ?? {};
  if (!resetcost || !resetrwd) throw new Refusal();
  turnBack(player, readRewards(resetcost), resetrwd);
  hero.study = 0;
  tellHeroes(player, [hero]);
});
