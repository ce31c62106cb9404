import { ACTIVITY, BUTTON, CURRENCY, SETTING } from '../../../content/names';
import { sevenLamps as rules } from '../../../content/rules/activities/seven_lamps';
import { dateOf, festivalOn } from '../../../content/rules/days';
import { MATERIALS } from '../../../content/rules/materials';
import { GOLD_PER_YUAN, worth } from '../../../content/rules/values';
import { dayOfSeason, partOfSeason, rewardsIn, rulesOf, season, seasonOf } from '../../world/calendar';
import { numbersIn } from '../../world/tables';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import { showGains } from '../goods/gains';
import { totals, trade } from '../goods/trade';
import { isFunctionOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { READY, TAKEN, WAITING } from './claims';
import { onPurchase, paidSince } from './purchases';

const { sevenLamps: actId } = ACTIVITY;
/** The `recharge` row that lights a lamp. */
const OIL = 285;
/** Tells the client whose reward it is. */
const FROM_LAMPS = -4;

const VALUE = 60;
/** Of each lamp. */
const THINGS = [
  MATERIALS.heroes,
  MATERIALS.gear,
  MATERIALS.mounts,
  MATERIALS.souls,
  MATERIALS.troops,
  MATERIALS.heroes,
  MATERIALS.gear,
];
/** What each gives back of the gold that was bought in the month, in percent; the most of all together. */
const rates = numbersIn(SETTING.lampRates);
const MOST_GOLD = 2000;

season({
  actId,
  every: 'month',
  from: 25,
  isDay: day => !festivalOn(day),
  rules: THINGS.map(ids => rules.lamp({}, worth(VALUE, ...ids))),
});

/** How many are lit, and the gold that they gave back. */
const lamps = partOfSeason('sevenLamps', actId, () => ({ lit: 0, gold: 0 }));

/** All of them are spread over the days of the season: so many can burn by today. */
function filled({ realm }: Player): number {
  const { day, length } = dayOfSeason(realm, actId);
  return Math.ceil((THINGS.length * day) / length);
}

/** They are lit one after the other. */
function states(player: Player): number[] {
  const { lit } = lamps(player);
  const isNext = seasonOf(player.realm, actId) && lit < filled(player);
  return THINGS.map((_things, lamp) => (lamp < lit ? TAKEN : lamp === lit && isNext ? READY : WAITING));
}

const tell = (player: Player) => player.send(proto.Activity.MsgSevenLampInfoRsp, { awdStatus: states(player) });
answer(proto.Activity.MsgSevenLampInfoReq, tell);
eachMorning(tell);

function boughtThisMonth({ role, realm }: Player): number {
  const today = realm.clock.day();
  const first = today + 1 - dateOf(today);
  return paidSince(role, first) * GOLD_PER_YUAN;
}

onPurchase((player, { id }) => {
  if (id !== OIL) return;
  if (!seasonOf(player.realm, actId)) throw new Refusal(ErrorId.Over);
  const lamp = states(player).indexOf(READY);
  if (lamp < 0 || !isFunctionOpen(player, BUTTON.sevenLamps)) throw new Refusal(ErrorId.SoldOut);
  const own = lamps(player);
  const back = Math.floor((boughtThisMonth(player) * rates[lamp]) / 100);
  const gold = Math.min(back, MOST_GOLD - own.gold);
  const list = totals([
    ...(gold ? [{ id: CURRENCY.gold, count: gold }] : []),
    ...rewardsIn(rulesOf(actId, rules.lamp)[lamp]),
  ]);
  Object.assign(own, { lit: lamp + 1, gold: own.gold + gold });
  trade(player, { give: list });
  showGains(player, list, FROM_LAMPS);
  tell(player);
});
