import { ACTIVITY, BUTTON } from '../../../../content/names';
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

const OFFER = '1';
const LANTERN = 1131;

/** Each festival has an outfit of its own, by its look. */
const OUTFITS = [1303, 1305, 1302, 1304, 1306];

/** Lanterns for each, how many, and what it is. */
type Offer = readonly [price: number, limit: number, reward: readonly [id: number, count: number]];

const OFFERS: readonly Offer[] = [
  [20, 5, [1019, 1]],
  [30, 2, [1117, 1]],
  [20, 3, [2019, 1]],
  [40, 1, [1250, 1]],
  [10, 1, [2009, 1]],
  [4, 10, [1132, 1]],
  [5, 10, [1002, 25]],
];

season({
  actId,
  every: 'festival',
  rules(firstDay) {
    const { look = 1 } = festivalOn(firstDay) ?? {};
    const offers: Offer[] = [[100, 1, [OUTFITS[look - 1], 1]], ...OFFERS];
    return offers.map(([price, limit, reward]) => ({
      cond: [OFFER, String(LANTERN), String(price), String(limit)],
      reward: [reward],
    }));
  },
});

const offers = packs({
  actId,
  packOf: ({ cond: [, , price, limit] }) => ({
    price: [{ id: LANTERN, count: Number(price) }],
    limit: Number(limit),
  }),
  // whoever has an outfit needs no second one
  isOffered({ role, realm }, number) {
    const [[id]] = rulesOf(seasonOf(realm, actId))[number - 1]?.reward ?? [[0]];
    const { effecttype, effectvalue = [] } = table('item')[id] ?? {};
    return effecttype !== 'OUTFIT' || !hasOutfit(role, effectvalue[0]);
  },
  letter: '节庆兑换',
  tell,
});

function tell(player: Player): void {
  const rules = rulesOf(seasonOf(player.realm, actId) || actId);
  const list = offers.states(player).map(({ number: key, count, status }) => {
    const limit = Number(rules[key - 1].cond[3]);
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
