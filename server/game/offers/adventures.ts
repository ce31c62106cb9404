/*
 * Makes players limited offers as they get further in the campaign, sells them as packs and hands
 * out what was paid for. Meeting the hermit stores the second at which an offer ends, and the
 * packs read that to decide whether it can still be bought. Each change is followed by a fresh
 * list to the player. State that roles carry in an older form is moved over once, through inherit.
 */
import { ACTIVITY, BUTTON, ITEM } from '../../../content/names';
import { adventures as rules } from '../../../content/rules/activities/adventures';
import { DAY } from '../../../content/rules/time';
import { GOLD_PER_YUAN, worth } from '../../../content/rules/values';
import { rewardsIn, rulesOf, season } from '../../world/calendar';
import { part, removePart } from '../../world/roles';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import { showGains } from '../goods/gains';
import { inherit } from '../legacies';
import { campaign } from '../main/progress';
import { afterCommands } from '../obey';
import { isFunctionOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { packs, TAKEN } from './packs';

const { Activity } = proto;

/** How many times as much as the price would buy; `adgift` tells the player. */
const BARGAIN = 5;
/** Seconds for which an offer stands. */
const OPEN = 2 * DAY;
const FOR_EVER = 100 * 365 * DAY;

// The place in this list sets the row and the recharge number: the third offer has row 3 and
// recharge 1603. Stored offers go by these numbers, so inserting or reordering entries would give
// players' old entries another meaning.
season({
  actId: ACTIVITY.adventures,
  every: 'always',
  rules: [
    {
      stage: 50,
      yuan: 30,
      items: [ITEM.recruitOrder, ITEM.starJade, ITEM.breakthroughPill, ITEM.rankPill, ITEM.martialNotes],
    },
    { stage: 55, yuan: 6, items: [ITEM.halter, ITEM.horseshoe, ITEM.clover] },
    { stage: 70, yuan: 12, items: [ITEM.swordStone, ITEM.whettingSand, ITEM.swordSpirit] },
    { stage: 108, yuan: 30, items: [ITEM.soulEssence, ITEM.soulSand, ITEM.recruitOrder] },
    { stage: 125, yuan: 30, items: [ITEM.jadeSand, ITEM.goldThread, ITEM.quenchingOil, ITEM.darkIron] },
    { stage: 150, yuan: 98, items: [ITEM.eliteOrder, ITEM.recruitOrder, ITEM.starJade, ITEM.awakeningStone] },
  ].map(({ stage, yuan, items }, place) =>
    rules.offer({ row: place + 1, stage, recharge: 1601 + place }, worth(yuan * GOLD_PER_YUAN * BARGAIN, ...items)),
  ),
});

/** The second until which each offer stands that the player was made, and the day of the last one. */
const hermit = part('hermit', () => ({ day: 0, offers: {} as Record<number, number> }));

const adventures = packs({
  actId: ACTIVITY.adventures,
  letter: '奇遇',
  rule: rules.offer,
  packOf: ({ recharge }) => ({ recharge, limit: 1 }),
  // An offer never made has no entry, and comparing undefined with a number is false, so it cannot
  // be bought.
  isOffered: ({ role, realm }, number) => hermit(role).offers[number] > realm.clock.seconds(),
  tell,
});

interface Offer {
  expire: number;
  state: 'open' | 'paid' | 'taken';
}

// Only open offers keep their end. Paid and taken ones end now, which closes them to buying but
// still leaves an entry, so that the hermit does not bring them again. What was paid for and not
// taken is handed to the packs to keep.
inherit((server, roles) => {
  const now = server.realm.clock.seconds();
  for (const role of roles) {
    const { day = 0, offers = {} } =
      removePart<{ day: number; offers: Record<number, Offer> }>(role, 'adventures') ?? {};
    hermit(role).day = day;
    for (const [key, { expire, state }] of Object.entries(offers)) {
      const number = Number(key);
      hermit(role).offers[number] = state === 'open' ? expire : now;
      const things = rewardsIn(rulesOf(ACTIVITY.adventures, rules.offer)[number - 1]);
      if (state === 'paid') adventures.keep({ ...server, role }, number, things);
    }
  }
});

/** Whoever has come far enough meets a hermit with an offer: one a day. */
export function meetHermit(player: Player): void {
  const own = hermit(player.role);
  const { clock } = player.realm;
  const { passLv } = campaign(player.role);
  // Takes the first offer within reach that has no entry yet, expired ones included, so none comes
  // twice. With passLv 60 the offers of stages 50 and 55 qualify: the first comes today, the
  // second on another day.
  const offer = rulesOf(ACTIVITY.adventures, rules.offer).find(({ key, stage }) => stage <= passLv && !own.offers[key]);
  if (!offer || own.day === clock.day() || !isFunctionOpen(player, BUTTON.adventures)) return;
  own.day = clock.day();
  own.offers[offer.key] = clock.seconds() + OPEN;
  tell(player);
}

function tell(player: Player): void {
  const { offers } = hermit(player.role);
  const list = adventures
    .states(player)
    .filter(({ status }) => status !== TAKEN)
    .map(({ number: key, count, status }) => {
      // what was paid for waits as long as it takes
      const expire = offers[key] + (status ? FOR_EVER : 0);
      // The list has left out what is taken, so a status other than 0 here means paid.
      return { key, expire, status, count, limitBuy: 1 };
    });
  player.send(Activity.MsgAdventrueUpdate, { list });
}
answer(Activity.MsgAdventrueInfoReq, player => {
  // Meeting the hermit sends nothing when there is no new offer, so the list is sent here in any
  // case.
  meetHermit(player);
  tell(player);
});
eachMorning(meetHermit);
// A command may move the player to a stage at which an offer waits.
afterCommands(meetHermit);

answer(Activity.MsgAdvTaskRwdReq, (player, { key = 0 }) => {
  const list = adventures.claim(player, key);
  tell(player);
  showGains(player, list);
});
