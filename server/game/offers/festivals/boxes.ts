/*
 * Lets a player climb five floors of 25 boxes during a festival, paying one bronze key for each
 * box. A floor starts with the choice of its great prize; then boxes are opened until that prize
 * turns up, which leads to the next floor. The progress in `climbOf` lasts for the season and is
 * changed in place by both requests, and `tell` turns it into what the client shows.
 */
import type { Common } from '../../../../content/made/messages';
import { ACTIVITY, BUTTON, ITEM } from '../../../../content/names';
import { festivalBoxes as rules } from '../../../../content/rules/activities/festivals';
import { partOfSeason, season } from '../../../world/calendar';
import { oneOf } from '../../../world/random';
import { answer } from '../../answers';
import { eachMorning } from '../../arrival';
import { showGains } from '../../goods/gains';
import { trade } from '../../goods/trade';
import { whileRuns } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { existing, Refusal } from '../../refusal';

const { Activity } = proto;
const { festivalBoxes: actId } = ACTIVITY;

const FINISHED = -1;

type Prize = readonly [id: number, count: number];

/** The player chooses one of them for each floor. */
const GREAT_PRIZES: readonly Prize[][] = [
  [
    [ITEM.purpleGearChoice, 1],
    [ITEM.soulCasket, 1],
    [ITEM.cleverPlan, 1],
  ],
  [
    [ITEM.recruitOrder, 1],
    [ITEM.refiningPack, 1],
    [ITEM.festivalBag, 1],
  ],
  [
    [ITEM.eliteOrder, 1],
    [ITEM.darkIron, 15],
    [ITEM.diviningSticks, 15],
  ],
  [
    [ITEM.supplyChest, 1],
    [ITEM.recruitOrder, 2],
    [ITEM.scholarCard, 1],
  ],
  [
    [ITEM.orangeGearChoice, 1],
    [ITEM.weaponChoice, 1],
    [ITEM.mountChoice, 1],
  ],
];
/** They take turns in the other boxes. */
const PLAIN_PRIZES: readonly Prize[] = [
  [ITEM.rankPill, 10],
  [ITEM.refiningStone, 10],
  [ITEM.swordStone, 10],
  [ITEM.halter, 10],
  [ITEM.coinChest, 1],
  [ITEM.craftPack, 1],
  [ITEM.gemCasket, 1],
];

/**
 * Places count from 0, so 12 is the thirteenth of 25, with twelve before and twelve after it.
 */
const GREAT_PLACE = 12;
const places = Array.from({ length: 25 }, (_, place) => place);
/** What lies in the boxes of a floor, in no order that anybody could know; in the middle the great prize. */
const plainAt = (place: number) => PLAIN_PRIZES[place % PLAIN_PRIZES.length];

// The plain prizes repeat every seven places: place 13 gives 13 % 7 = 6, the gem casket. Place 12
// would have been a craft pack, so a floor holds two of those but three coin chests.
season({
  actId,
  every: 'festival',
  rules: [
    ...places.map(place =>
      place === GREAT_PLACE ? rules.preview({ isChosen: 1 }) : rules.preview({ isChosen: 0 }, [plainAt(place)]),
    ),
    ...GREAT_PRIZES.flatMap((prizes, floor) =>
      prizes.map((prize, option) => rules.great({ floor: floor + 1, option: option + 1 }, [prize])),
    ),
    rules.price({ id: ITEM.bronzeKey, count: 1 }),
  ],
});

/** How far a player has climbed: floors count from 1, and so do the great prizes of each. */
const climbOf = partOfSeason('festivalBoxes', actId, () => ({
  floor: 1,
  /** The great prize that was chosen on this floor. */
  option: 0,
  opened: [] as { pos: number; place: number; prize: Common.Reward }[],
}));

function tell(player: Player): void {
  const { floor, option, opened } = climbOf(player);
  const statusOf = (pos: number) => (pos === floor ? option : 0);
  // On floor 3 with its second prize chosen, the statuses are -1, -1, 2, 0, 0. Once `floor` is 6,
  // all five are -1.
  player.send(Activity.MsgOpenBoxInfoRsp, {
    boxStatus: GREAT_PRIZES.map((_, place) => place + 1).map(pos => ({
      pos,
      status: pos < floor ? FINISHED : statusOf(pos),
    })),
    openBox: opened.map(({ pos, prize }) => ({ pos, reward: [prize] })),
  });
}
answer(Activity.MsgOpenBoxInfoReq, tell);
eachMorning(tell);

answer(
  Activity.MsgGetOpenBoxRwdReq,
  whileRuns(actId, BUTTON.festivalBoxes, (player, { pos = 0 }) => {
    const own = climbOf(player);
    // After the last floor `floor` is 6, which has no prizes, so nothing more can be chosen.
    existing(GREAT_PRIZES[own.floor - 1]?.[pos - 1]);
    // A choice is final until its prize is found.
    if (own.option) throw new Refusal();
    own.option = pos;
    tell(player);
  }),
);

answer(
  Activity.MsgOpenBoxRwdReq,
  whileRuns(actId, BUTTON.festivalBoxes, (player, { pos = 0 }) => {
    const own = climbOf(player);
    const { floor, option, opened } = own;
    // Without a choice the middle box would have nothing to give. This also ends the game after
    // the last floor, where `option` stays 0.
    if (!option || !places.includes(pos - 1) || opened.some(box => box.pos === pos)) throw new Refusal();
    // `pos` is the box that the player taps and `place` is what is found in it. The place is drawn
    // only now, from those not yet found, so the great prize comes with the 25th box at the
    // latest.
    const left = places.filter(place => !opened.some(box => box.place === place));
    const place = oneOf(left, player.realm.random);
    const isGreat = place === GREAT_PLACE;
    const [id, count] = isGreat ? GREAT_PRIZES[floor - 1][option - 1] : plainAt(place);
    const prize = { id, count };
    // Paying comes before the box is recorded: a player without a key is refused here and the box
    // stays shut.
    trade(player, { take: [{ id: ITEM.bronzeKey, count: 1 }], give: [prize] });
    opened.push({ pos, place, prize });
    if (isGreat) {
      showGains(player, [prize]);
      // This changes the stored progress only; the local `floor` keeps the old number, which the
      // check for the last floor needs.
      Object.assign(own, { floor: floor + 1, option: 0 });
      // the boxes of the last floor stay in sight
      if (floor < GREAT_PRIZES.length) own.opened = [];
    }
    tell(player);
  }),
);
