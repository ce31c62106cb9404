/*
 * Keeps the training level of a role and the places of its troops, and turns both into attributes
 * for the team's strength. The troops are items in the gear bag, so a place or a star is written
 * straight onto the item there. Requests first check, then pay where there is a price, then change
 * the state, and last tell the client, so that a refusal leaves things as they were.
 */
import type { Common, OtherPeople } from '../../../content/made/messages';
import { BUTTON } from '../../../content/names';
import { seen } from '../../world/people/seen';
import { part, type Role } from '../../world/roles';
import { rowsBy } from '../../world/row_index';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { greet } from '../arrival';
import { readRewards } from '../goods/gains';
import { gear, tellGear } from '../goods/gear';
import { trade } from '../goods/trade';
import { chosen, distinct } from '../lists';
import { whileOpen } from '../openings';
import { Opt } from '../opt';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { strengthen } from './strength';
import { tellTeam } from './team';

const { Corps } = proto;

/**
 * Adds the field to Person by declaration merging, so that the 'troops' given to `seen` below has
 * a type.
 */
declare module '../../world/people/person' {
  interface Person {
    readonly troops: OtherPeople.TroopSet[];
  }
}

/**
 * Places run from 1 to 4; an equipIndex of 0 means that the troop is spare.
 */
const SLOTS = 4;

/** How well all troops of a role are trained; the troops themselves are gear. */
const training = part('troops', () => ({ level: 1 }));

const rowOf = rowsBy('soldier', 'itemid', 'level');
/**
 * The filter drops index 0 and keeps the bag's own items, not copies: whoever changes one changes
 * the bag.
 */
const placed = (role: Role) => gear(role).corpsBag.filter(({ equipIndex }) => equipIndex);

const troopsOf = (role: Role) => ({ corpsLv: training(role).level, list: placed(role) });
seen(
  'troops',
  role => [troopsOf(role)],
  () => [],
);

// Spare troops add nothing. A placed one whose id and level have no row in `soldier` counts as
// nothing too, instead of failing.
strengthen(role => {
  const { initial = [], attribute = [] } = table('corps')[training(role).level];
  return [...initial, ...attribute, ...placed(role).flatMap(({ id, lv }) => rowOf(id, lv)?.attr ?? [])];
});

greet(player => player.send(Corps.MsgCorpsInfoRsp, troopsOf(player.role)));

answer(
  Corps.MsgCorpsUpLvReq,
  whileOpen(BUTTON.troops, player => {
    const trained = training(player.role);
    const { cost, nextlv } = table('corps')[trained.level];
    // The last level has no cost or no successor, and there training ends.
    if (!cost || !nextlv) throw new Refusal(ErrorId.AtMost);
    // Paying comes before the level rises, so a price that cannot be paid leaves the level alone.
    trade(player, { take: readRewards(cost) });
    trained.level = nextlv;
    player.send(Corps.MsgUpdateCorpslvRsp, { lv: nextlv });
    tellTeam(player);
  }),
);

/** Troops changed, or their places did. */
function tellTroops(player: Player, changed: readonly Common.Item[]): void {
  // The client gets the changed items first, then the full list of placed ones, then the team,
  // whose strength depends on them.
  tellGear(player, Opt.Replace, changed);
  player.send(Corps.MsgCorpsBagUpdate, { list: placed(player.role) });
  tellTeam(player);
}

/** All four places at once; one troop of a kind. */
answer(
  Corps.MsgEquipCorpsReq,
  whileOpen(BUTTON.troops, (player, { list = [] }) => {
    const uids = list.map(({ uid = 0 }) => uid);
    const places = distinct(list.map(({ equipIndex = 0 }) => equipIndex));
    // The troops are matched with `places` by index further down, so they have to come in the
    // order of the uids.
    const troops = chosen(gear(player.role).corpsBag, uids);
    // Called for its check alone: two troops with the same id are refused.
    distinct(troops.map(({ id }) => id));
    if (!places.every(place => place >= 1 && place <= SLOTS)) throw new Refusal();
    // Starts from those placed until now, because they must be told even when they end up without
    // a place. With troops at 1 and 4 and a request that puts a third at 4, three items are told.
    // An empty list clears all places.
    const changed = new Set(placed(player.role));
    for (const troop of changed) troop.equipIndex = 0;
    // Object.assign gives back the same item, so a troop that stays placed is in the set once.
    for (const [place, troop] of troops.entries()) changed.add(Object.assign(troop, { equipIndex: places[place] }));
    tellTroops(player, [...changed]);
  }),
);

/** A placed troop gets a star, by others of its kind. */
answer(
  Corps.MsgBingZhongUpLvReq,
  whileOpen(BUTTON.troops, (player, { uid }) => {
    const troop = placed(player.role).find(each => each.uid === uid);
    const { cost, nextlv, samename = [] } = (troop && rowOf(troop.id, troop.lv)) ?? {};
    // An unknown uid and a spare troop end here as well, since the search covers placed troops
    // alone.
    if (!troop || !cost || !nextlv) throw new Refusal(ErrorId.AtMost);
    // Each entry of `samename` adds one troop to the price, so an id listed twice costs two.
    trade(player, { take: [...readRewards(cost), ...samename.map(id => ({ id, count: 1 }))] });
    troop.lv = nextlv;
    tellTroops(player, [troop]);
  }),
);
