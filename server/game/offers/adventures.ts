import { ACTIVITY, BUTTON } from '../../../content/names';
import { GOLD_PER_YUAN, worth } from '../../../content/rules/values';
import { rewardsIn, rulesOf, season } from '../../world/calendar';
import { part } from '../../world/roles';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import { showGains } from '../goods/gains';
import { trade } from '../goods/trade';
import { campaign } from '../main/progress';
import { afterCommands } from '../obey';
import { isFunctionOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { onPurchase } from './purchases';

const { Activity } = proto;

const KIND = '1';
/** How many times as much as the price would buy; `adgift` tells the player. */
const BARGAIN = 5;
/** Seconds for which an offer stands. */
const OPEN = 2 * 24 * 3600;
/** What was paid for waits as long as it takes. */
const FOR_EVER = 100 * 365 * 24 * 3600;
const [ON_SALE, BOUGHT] = [0, 1];

// its row of `adgift`, the stage that brings it, its row of `recharge`
season({
  actId: ACTIVITY.adventures,
  every: 'always',
  rules: [
    { stage: 50, yuan: 30, items: [1019, 1144, 1003, 1002, 1001] },
    { stage: 55, yuan: 6, items: [1014, 1015, 1016] },
    { stage: 70, yuan: 12, items: [1010, 1011, 1012] },
    { stage: 108, yuan: 30, items: [1043, 1027, 1019] },
    { stage: 125, yuan: 30, items: [1008, 1009, 1007, 1006] },
    { stage: 150, yuan: 98, items: [1117, 1019, 1144, 1004] },
  ].map(({ stage, yuan, items }, place) => ({
    cond: [KIND, String(place + 1), String(stage), String(1601 + place)],
    reward: worth(yuan * GOLD_PER_YUAN * BARGAIN, ...items),
  })),
});

/** Offers that the player was made, by their numbers, and the day of the last. */
const adventures = part('adventures', () => ({
  day: 0,
  offers: {} as Record<number, { expire: number; state: 'open' | 'paid' | 'taken' }>,
}));

/** Whoever has come far enough meets a hermit with an offer: one a day. */
export function meetHermit(player: Player): void {
  const own = adventures(player.role);
  const { clock } = player.realm;
  const { passLv } = campaign(player.role);
  const isNew = ({ cond }: { cond: readonly string[] }, place: number) =>
    Number(cond[2]) <= passLv && !own.offers[place + 1];
  const place = rulesOf(ACTIVITY.adventures).findIndex(isNew);
  if (place < 0 || own.day === clock.day() || !isFunctionOpen(player, BUTTON.adventures)) return;
  own.day = clock.day();
  own.offers[place + 1] = { expire: clock.seconds() + OPEN, state: 'open' };
  tell(player);
}

function tell(player: Player): void {
  const now = player.realm.clock.seconds();
  const offers = Object.entries(adventures(player.role).offers);
  const list = offers
    .filter(([, { expire, state }]) => state !== 'taken' && expire > now)
    .map(([key, { expire, state }]) => {
      const isPaid = state === 'paid';
      return { key: Number(key), expire, status: isPaid ? BOUGHT : ON_SALE, count: isPaid ? 1 : 0, limitBuy: 1 };
    });
  player.send(Activity.MsgAdventrueUpdate, { list });
}
answer(Activity.MsgAdventrueInfoReq, player => {
  meetHermit(player);
  tell(player);
});
eachMorning(meetHermit);
afterCommands(meetHermit);

onPurchase((player, { id }) => {
  const key = rulesOf(ACTIVITY.adventures).findIndex(({ cond }) => Number(cond[3]) === id) + 1;
  if (!key) return;
  const offer = adventures(player.role).offers[key];
  const now = player.realm.clock.seconds();
  if (offer?.state !== 'open' || offer.expire <= now) throw new Refusal(ErrorId.SoldOut);
  Object.assign(offer, { state: 'paid', expire: now + FOR_EVER });
  tell(player);
});

answer(Activity.MsgAdvTaskRwdReq, (player, { key = 0 }) => {
  const offer = adventures(player.role).offers[key];
  if (offer?.state !== 'paid') throw new Refusal(ErrorId.NoReward);
  const list = rewardsIn(rulesOf(ACTIVITY.adventures)[key - 1]);
  trade(player, { give: list });
  offer.state = 'taken';
  tell(player);
  showGains(player, list);
});
