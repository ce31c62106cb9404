/*
 * Exchanges lanterns for a fixed list of goods during a festival, headed by an outfit that changes
 * with the festival. The season builds its rules from its first day, so whatever reads an offer by
 * number has to look in the rules of the running season. `packs` keeps the counts and sells, while
 * this code decides what is offered and how it is shown.
 */
import { ACTIVITY, BUTTON, ITEM } from '../../../../content/names';
import { festival as rules } from '../../../../content/rules/activities/festivals';
import { festivalOn } from '../../../../content/rules/days';
import { rulesOf, season, seasonOf } from '../../../world/calendar';
import { table } from '../../../world/tables';
import { answer } from '../../answers';
import { eachMorning } from '../../arrival';
import { whileOpen } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { hasOutfit } from '../../social/appearance';
import { packs, TAKEN } from '../packs';

const { Activity } = proto;
const { festivalExchange: actId } = ACTIVITY;

/** Each festival has an outfit of its own, by its look. */
const OUTFITS = [ITEM.whiteTiger, ITEM.vermilionBird, ITEM.brocadeSails, ITEM.blackTortoise, ITEM.azureDragon];

/** Lanterns for each, how many, and what it is. */
type Offer = readonly [price: number, limit: number, reward: readonly [id: number, count: number]];

const OFFERS: readonly Offer[] = [
  [20, 5, [ITEM.recruitOrder, 1]],
  [30, 2, [ITEM.eliteOrder, 1]],
  [20, 3, [ITEM.heroTokenChest, 1]],
  [40, 1, [ITEM.royalOrder, 1]],
  [10, 1, [ITEM.goldCasket, 1]],
  [4, 10, [ITEM.bronzeKey, 1]],
  [5, 10, [ITEM.rankPill, 25]],
];

season({
  actId,
  every: 'festival',
  rules(firstDay) {
    const { look = 1 } = festivalOn(firstDay) ?? {};
    // The outfit is always number 1, which moves OFFERS to numbers 2 to 8. A festival with look 4
    // sells OUTFITS[3], the black tortoise, once for 100 lanterns.
    const offers: Offer[] = [[100, 1, [OUTFITS[look - 1], 1]], ...OFFERS];
    return offers.map(([price, limit, reward]) => rules.exchange({ id: ITEM.lantern, price, limit }, [reward]));
  },
});

const offers = packs({
  actId,
  rule: rules.exchange,
  packOf: ({ id, price, limit }) => ({ price: [{ id, count: price }], limit }),
  // whoever has an outfit needs no second one
  isOffered({ role, realm }, number) {
    // The outfit differs between seasons, so the running one is asked for its rules. A number
    // without an offer is looked up as item 0 instead of failing here.
    const [[id]] = rulesOf(seasonOf(realm, actId), rules.exchange)[number - 1]?.reward ?? [[0]];
    const { effecttype, effectvalue = [] } = table('item')[id] ?? {};
    return effecttype !== 'OUTFIT' || !hasOutfit(role, effectvalue[0]);
  },
  letter: '节庆兑换',
  tell,
});

function tell(player: Player): void {
  const sold = rulesOf(seasonOf(player.realm, actId) || actId, rules.exchange);
  const list = offers.states(player).map(({ number: key, count, status }) => {
    const { limit } = sold[key - 1];
    // An offer that is TAKEN is shown as used up even if nothing was bought this season: an outfit
    // owned already has count 0 and limit 1, and is told as 1.
    return { key, count: status === TAKEN ? limit : count };
  });
  player.send(Activity.MsgExchangeItemRsp, { list });
}
answer(Activity.MsgExcInfoReq, tell);
eachMorning(tell);

answer(
  Activity.MsgGetExcRwdReq,
  whileOpen(BUTTON.festivalExchange, (player, { key = 0, count = 1 }) => offers.sell(player, key, 0, count)),
);
