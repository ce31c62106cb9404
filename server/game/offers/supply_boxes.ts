/*
 * Gives out supply boxes that come at fixed hours of the day, and a great one when all of those
 * have been opened. An ordinary box takes two requests: the first draws one thing and keeps it in
 * the part of the day, the second claims the box and trades the thing, twice of it if a video was
 * watched. The great box is claimed by the second request alone and gives its whole row.
 */
import type { Common } from '../../../content/made/messages';
import { ACTIVITY, BUTTON, CURRENCY, ITEM } from '../../../content/names';
import { GREAT_BOX, supplyBoxes as rules } from '../../../content/rules/activities/supply_boxes';
import { HOUR } from '../../../content/rules/time';
import { worth } from '../../../content/rules/values';
import { rewardsIn, rulesOf, season } from '../../world/calendar';
import { oneOf } from '../../world/random';
import { partOfDay, removePart } from '../../world/roles';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import { showGains } from '../goods/gains';
import { trade } from '../goods/trade';
import { inherit } from '../legacies';
import { isFunctionOpen, whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { claims, READY } from './claims';

const { Activity } = proto;

/** The hours of the day at which the boxes come. */
const HOURS = [8, 12, 18];
/** Shown as a gain of this page. */
const SOURCE = -3;

// The rows are read by place, so they have to stay in the order of their boxes: `pos` 2 reads row
// 1.
season({
  actId: ACTIVITY.supplyBoxes,
  every: 'week',
  // one of its things is in the box, twice of it for who watches a video
  rules: [
    rules.box(
      { box: 1 },
      [ITEM.martialNotes, ITEM.rankPill, ITEM.refiningStone, ITEM.jadeSand].flatMap(id => worth(15, id)),
    ),
    rules.box(
      { box: 2 },
      [ITEM.quenchingOil, ITEM.starJade, ITEM.swordStone, ITEM.halter].flatMap(id => worth(20, id)),
    ),
    rules.box(
      { box: 3 },
      [ITEM.breakthroughPill, ITEM.darkIron, ITEM.soulSand, CURRENCY.gold].flatMap(id => worth(30, id)),
    ),
    rules.box({ box: GREAT_BOX }, worth(80, CURRENCY.gold, ITEM.breakthroughPill, ITEM.darkIron, ITEM.starJade)),
  ],
});

const today = partOfDay('supplyBoxes', () => ({
  opened: 0,
  /** What was found in a box that is not emptied yet. */
  found: {} as Record<number, Common.Reward>,
}));

/**
 * `place` counts from 0 while the `pos` of the messages counts from 1: box 2 is place 1 and comes
 * at hour 12.
 */
function timeOf({ clock }: Player['realm'], place: number): number {
  return clock.startOf() + HOURS[place] * HOUR;
}

const boxes = claims({
  actId: ACTIVITY.supplyBoxes,
  every: 'day',
  // A box stays earned after its hour, so at 19:00 all three can be opened one after the other.
  isEarned: (player, _rule, place) =>
    place + 1 === GREAT_BOX
      ? today(player).opened === HOURS.length
      : player.realm.clock.seconds() >= timeOf(player.realm, place),
});

/**
 * The shape of the part `supply`, from which the roles are carried over below.
 */
interface Earlier {
  day: number;
  opened: number[];
  found: Record<number, Common.Reward>;
  hasGreat: boolean;
}

inherit(({ realm }, roles) => {
  for (const role of roles) {
    // A role without this part yields an empty object, whose missing day never equals today, so it
    // is skipped.
    const { day, opened = [], found, hasGreat } = removePart<Earlier>(role, 'supply') ?? {};
    if (day !== realm.clock.day()) continue;
    boxes.mark({ role, realm }, hasGreat ? [...opened, GREAT_BOX] : opened);
    // The list of opened boxes becomes a number here: [1, 3] counts as 2, while the claims above
    // keep which ones they were.
    Object.assign(today({ role, realm }), { opened: opened.length, found });
  }
});

function tell(player: Player): void {
  const { opened: count } = today(player);
  const states = boxes.states(player);
  player.send(Activity.MsgSpiritBoxInfoRsp, {
    awdStatus: HOURS.map((_hour, place) => ({
      pos: place + 1,
      time: timeOf(player.realm, place),
      status: states[place],
    })),
    spicount: count,
    total: HOURS.length,
    count,
    status: states[GREAT_BOX - 1] === READY ? 1 : 0,
  });
}
answer(Activity.MsgSpiritBoxInfoReq, tell);
eachMorning(player => {
  if (isFunctionOpen(player, BUTTON.supplyBoxes)) tell(player);
});

answer(
  Activity.MsgSpiritBoxGetRwdReq,
  whileOpen(BUTTON.supplyBoxes, (player, { pos = 0 }) => {
    // A `pos` of 0 looks at index -1, finds no state and is refused. The great box is turned away
    // because nothing is drawn for it.
    if (pos === GREAT_BOX || boxes.states(player)[pos - 1] !== READY) throw new Refusal(ErrorId.NoReward);
    const { found } = today(player);
    const things = rewardsIn(rulesOf(ACTIVITY.supplyBoxes, rules.box)[pos - 1]);
    // who looks again finds the same
    found[pos] ??= oneOf(things, player.realm.random);
    player.send(Activity.MsgSpiritBoxGetRwdRsp, { pos, ...found[pos] });
  }),
);

answer(
  Activity.MsgSpiritBoxRwdReq,
  whileOpen(BUTTON.supplyBoxes, (player, { pos = 0, result = false }) => {
    const list = pos === GREAT_BOX ? boxes.take(player, GREAT_BOX) : empty(player, pos, result);
    trade(player, { give: list });
    tell(player);
    // without a video the player has seen it already
    showGains(player, list, result || pos === GREAT_BOX ? SOURCE : 0);
  }),
);

/**
 * Hands over what was drawn earlier, so a box that was not looked into first is refused. What was
 * found stays in the part afterwards; it is the claim that stops a second helping.
 */
function empty(player: Player, pos: number, hasWatched: boolean): Common.Reward[] {
  const own = today(player);
  if (!own.found[pos]) throw new Refusal(ErrorId.NoReward);
  // Claimed before it is counted: a refusal here must not bring the great box nearer. The row that
  // it returns is dropped, since only the drawn thing is given.
  boxes.take(player, pos);
  own.opened++;
  const { id, count } = own.found[pos];
  return [{ id, count: hasWatched ? 2 * count : count }];
}
