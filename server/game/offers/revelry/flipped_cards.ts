/*
 * Runs a monthly game of five stages, each with 20 face-down cards that hide heroes. A flip draws
 * one of the stage's heroes who are still hidden, takes a free flip or gold for it, and adds the
 * stage's prize with the twentieth card. The stage and its turned cards lie in one record of the
 * season: the flip and the step to the next stage change it, and `stateOf` turns it into what the
 * client sees.
 */
import type { Activity as Messages } from '../../../../content/made/messages';
import { ACTIVITY, BUTTON, COUNTER, CURRENCY, ITEM } from '../../../../content/names';
import { cardFlip as rules } from '../../../../content/rules/activities/card_flip';
import { MATERIALS } from '../../../../content/rules/materials';
import type { Rule } from '../../../../content/rules/rule';
import { worth } from '../../../../content/rules/values';
import { partOfSeason, rewardsIn, rulesOf, season } from '../../../world/calendar';
import { oneOf } from '../../../world/random';
import { table } from '../../../world/tables';
import { answer } from '../../answers';
import { eachMorning } from '../../arrival';
import { showGains } from '../../goods/gains';
import { trade } from '../../goods/trade';
import { counter, spend } from '../../main/counts';
import { whileRuns } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { Refusal } from '../../refusal';

const { Activity } = proto;
const { cardFlip: actId } = ACTIVITY;

/**
 * Has to equal the sum of `HIDDEN`, 12 + 6 + 2, so that the last flip still finds a hero to draw.
 */
const CARDS = 20;
/** Of a card when no free one is left. */
const PRICE = 20;
const [TO_COME, CURRENT, DONE] = [0, 1, 2];

/** How many heroes of each quality hide in a stage; the last ones are its great ones. */
const HIDDEN = { 2: 12, 3: 6, 4: 2 };
const GREAT = 4;

const PRIZES: Rule['reward'][] = [
  [[ITEM.goodHeroBox, 1], ...worth(40, ...MATERIALS.heroes)],
  [[ITEM.recruitOrder, 2]],
  [[ITEM.eliteOrder, 2]],
  [[ITEM.recruitOrder, 4]],
  [[ITEM.greatHeroBox, 1]],
];

/** Heroes take turns from stage to stage. */
const cardsOf = (stage: number): number[] =>
  Object.entries(HIDDEN).flatMap(([quality, count]) => {
    // The result depends only on the stage and the table, so a flip can work it out again instead
    // of saving it. For quality 3, stage 2 takes places 6 to 11 of those heroes; if there were
    // only 10, the remainder would give 6 to 9, then 0 and 1.
    const heroes = Object.keys(table('card')).map(Number);
    const those = heroes.filter(id => table('card')[id].quality === Number(quality));
    return Array.from({ length: count }, (_, place) => those[((stage - 1) * count + place) % those.length]);
  });

const told = (hero: number) => ({ hero, isGreat: Number(table('card')[hero].quality === GREAT) });

season({
  actId,
  every: 'month',
  from: 8,
  to: 12,
  rules: PRIZES.flatMap((reward, place) => [
    rules.stage({ stage: place + 1, cards: cardsOf(place + 1).map(told) }),
    rules.prize({}, reward),
  ]),
});

const tableOf = partOfSeason('flippedCards', actId, () => ({ stage: 1, turned: [] as Messages.TurnedCard[] }));

function stateOf(player: Player) {
  const { stage, turned } = tableOf(player);
  // In stage 3 the five read 2, 2, 1, 0, 0. The last stage stays current even when all its cards
  // are turned.
  const statusOf = (each: number) => (each === stage ? CURRENT : each < stage ? DONE : TO_COME);
  return { turnCard: turned, eventList: PRIZES.map((_, place) => ({ pos: place + 1, status: statusOf(place + 1) })) };
}

function tell(player: Player): void {
  const { today: count, nextcount: nextTime } = counter(player, COUNTER.cardFlip);
  player.send(Activity.MsgTurnCardInfoRsp, { count, nextTime, cost: PRICE, ...stateOf(player) });
}
answer(Activity.MsgTurnCardInfoReq, tell);
eachMorning(tell);

answer(
  Activity.MsgTurnCardReq,
  whileRuns(actId, BUTTON.cardFlip, (player, { pos = 0 }) => {
    const { stage, turned } = tableOf(player);
    const isHidden = pos >= 1 && pos <= CARDS && !turned.some(card => card.pos === pos);
    if (!isHidden) throw new Refusal();
    const hidden = cardsOf(stage);
    // Takes out one copy per turned card, so a hero who hides twice in a stage can still come a
    // second time.
    for (const { id } of turned) hidden.splice(hidden.indexOf(id!), 1);
    // Chance decides here, not the position: `pos` only says which card shows the hero.
    const id = oneOf(hidden, player.realm.random);
    // Read before `spend` lowers the counter, because the price below depends on it too.
    const isFree = counter(player, COUNTER.cardFlip).today! > 0;
    if (isFree) spend(player, COUNTER.cardFlip);
    turned.push({ pos, id });
    // Counted after the push, so the twentieth card itself brings the prize. The prize rules stand
    // in the order of the stages.
    const prize = turned.length === CARDS ? rewardsIn(rulesOf(actId, rules.prize)[stage - 1]) : [];
    const give = [{ id, count: 1 }, ...prize];
    trade(player, { take: isFree ? [] : [{ id: CURRENCY.gold, count: PRICE }], give });
    tell(player);
    showGains(player, give);
  }),
);

answer(
  Activity.MsgNextTurnCardReq,
  whileRuns(actId, BUTTON.cardFlip, player => {
    const own = tableOf(player);
    if (own.turned.length < CARDS || own.stage === PRIZES.length) throw new Refusal();
    Object.assign(own, { stage: own.stage + 1, turned: [] });
    player.send(Activity.MsgNextTurnCardRsp, stateOf(player));
  }),
);
