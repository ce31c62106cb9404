import type { Common } from '../../../content/made/messages';
import { ACTIVITY, BUTTON } from '../../../content/names';
import { worth } from '../../../content/rules/values';
import { rewardsIn, rulesOf, season, seasonOf } from '../../world/calendar';
import { SECOND } from '../../world/clock';
import { partOfDay } from '../../world/roles';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import { showGains } from '../goods/gains';
import { trade } from '../goods/trade';
import { isFunctionOpen, whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';

const { Activity } = proto;

/** The hours of the day at which the boxes come. */
const HOURS = [8, 12, 18];
const HOUR = 3600;
/** The great reward, for all boxes of a day. */
const GREAT = 4;
/** Shown as a gain of this page. */
const SOURCE = -3;
const [WAITING, READY, OPENED] = [0, 1, 2];

season({
  actId: ACTIVITY.supplyBoxes,
  every: 'week',
  // one of its things is in the box, twice of it for who watches a video
  rules: [
    { cond: ['1'], reward: [1001, 1002, 1005, 1008].flatMap(id => worth(15, id)) },
    { cond: ['2'], reward: [1007, 1144, 1010, 1014].flatMap(id => worth(20, id)) },
    { cond: ['3'], reward: [1003, 1006, 1027, 1].flatMap(id => worth(30, id)) },
    { cond: [String(GREAT)], reward: worth(80, 1, 1003, 1006, 1144) },
  ],
});

const today = partOfDay('supply', () => ({
  opened: [] as number[],
  /** What was found in a box that is not emptied yet. */
  found: {} as Record<number, Common.Reward>,
  hasGreat: false,
}));

function boxOf(player: Player, pos: number) {
  const { clock } = player.realm;
  const time = clock.midnight(clock.day()) / SECOND + HOURS[pos - 1] * HOUR;
  const isThere = clock.seconds() >= time;
  return { pos, time, status: today(player).opened.includes(pos) ? OPENED : isThere ? READY : WAITING };
}

function tell(player: Player): void {
  const { opened, hasGreat } = today(player);
  const count = opened.length;
  player.send(Activity.MsgSpiritBoxInfoRsp, {
    awdStatus: HOURS.map((_hour, place) => boxOf(player, place + 1)),
    ...{ spicount: count, total: HOURS.length, count },
    status: count === HOURS.length && !hasGreat ? READY : WAITING,
  });
}
answer(Activity.MsgSpiritBoxInfoReq, tell);
eachMorning(player => {
  if (isFunctionOpen(player, BUTTON.supplyBoxes)) tell(player);
});

const contentsOf = (pos: number) => rewardsIn(rulesOf(ACTIVITY.supplyBoxes)[pos - 1]);

answer(
  Activity.MsgSpiritBoxGetRwdReq,
  whileOpen(BUTTON.supplyBoxes, (player, { pos = 0 }) => {
    const isReady = pos >= 1 && pos <= HOURS.length && boxOf(player, pos).status === READY;
    if (!isReady || !seasonOf(player.realm, ACTIVITY.supplyBoxes)) throw new Refusal(ErrorId.NoReward);
    const { found } = today(player);
    const things = contentsOf(pos);
    // who looks again finds the same
    found[pos] ??= things[Math.floor(player.realm.random() * things.length)];
    player.send(Activity.MsgSpiritBoxGetRwdRsp, { pos, ...found[pos] });
  }),
);

answer(
  Activity.MsgSpiritBoxRwdReq,
  whileOpen(BUTTON.supplyBoxes, (player, { pos = 0, result = false }) => {
    const list = pos === GREAT ? takeGreat(player) : empty(player, pos, result);
    trade(player, { give: list });
    tell(player);
    // without a video the player has seen it already
    showGains(player, list, result || pos === GREAT ? SOURCE : 0);
  }),
);

function takeGreat(player: Player): Common.Reward[] {
  const own = today(player);
  if (own.opened.length < HOURS.length || own.hasGreat) throw new Refusal(ErrorId.NoReward);
  own.hasGreat = true;
  return contentsOf(GREAT);
}

function empty(player: Player, pos: number, hasWatched: boolean): Common.Reward[] {
  const { found, opened } = today(player);
  if (!found[pos]) throw new Refusal(ErrorId.NoReward);
  const { id, count } = found[pos];
  delete found[pos];
  opened.push(pos);
  return [{ id, count: hasWatched ? 2 * count : count }];
}
