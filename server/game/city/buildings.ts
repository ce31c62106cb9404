import type { Common } from '../../../content/made/messages';
import { CURRENCY, ITEM } from '../../../content/names';
import { OFFICE } from '../../../content/rules/offices';
import { DAY, HOUR } from '../../../content/rules/time';
import type { MaincityRow } from '../../../content/tables/city/city.rows';
import { part, type Role } from '../../world/roles';
import { rowsBy } from '../../world/row_index';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { tellInTime } from '../arrival';
import { effect } from '../goods/effects';
import { multiplied, pay, readRewards, showGains } from '../goods/gains';
import { trade } from '../goods/trade';
import { gives } from '../goods/ways';
import { strengthen } from '../heroes/strength';
import { ownHero, tellTeam } from '../heroes/team';
import { officeShare, raised } from '../offers/official_ranks';
import { isFunctionOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';

gives(null, 'maincity.loopreward');

const { MainCity } = proto;

interface Building {
  lv: number;
  /** When its upgrade ends; 0 while there is none. */
  lvExpire: number;
  /** Up to when its yield has been taken. */
  taken: number;
}

const HALL = 1;
const GALLERY = 11;
const STORE = DAY;
/** Seconds for which the buildings have worked when their lord arrives: there is something to collect at once. */
const AHEAD = HOUR;
/** Where gains are shown: only in the city. */
const IN_CITY = -2;
/** Seconds that water clocks take from an upgrade. */
const WATER_CLOCKS: Record<number, number> = {
  [ITEM.quarterClock]: 900,
  [ITEM.hourClock]: HOUR,
  [ITEM.eightHourClock]: 8 * HOUR,
};

/** Who can be raised by rows of `maincity`. */
const IDS = [...new Set(Object.values(table('maincity')).map(({ buildid }) => buildid))];

const buildings = part('buildings', role =>
  Object.fromEntries(IDS.map((id): [number, Building] => [id, { lv: 1, lvExpire: 0, taken: role.created - AHEAD }])),
);

/** How far a building of the main city has been raised. */
export const buildingLevel = (role: Role, id: number): number => buildings(role)[id].lv;

const rowAt = rowsBy('maincity', 'buildid', 'lv');
const rowOf = (role: Role, id: number) => rowAt(id, buildingLevel(role, id)) as MaincityRow;

export const hallRow = (role: Role): MaincityRow => rowOf(role, HALL);

strengthen(role => hallRow(role).attr ?? []);

// ---- what comes with the time

/** How often a building has brought something that nobody has taken yet. Stores hold a day's yield. */
function timesOf({ role, realm }: Player, id: number): number {
  const { rwdcd, loopreward } = rowOf(role, id);
  if (!rwdcd || !loopreward) return 0;
  const most = Math.max(1, Math.floor(STORE / rwdcd));
  const times = Math.floor((realm.clock.seconds() - buildings(role)[id].taken) / rwdcd);
  return Math.max(0, Math.min(most, times));
}

function yieldOf(player: Player, id: number): Common.Reward[] {
  const { role } = player;
  const times = timesOf(player, id);
  return times ? raised(multiplied(readRewards(rowOf(role, id).loopreward!), times), shareOf(role, id)) : [];
}

/** What the role's official rank makes of the yield. */
function shareOf(role: Role, id: number): number {
  if (id === GALLERY) return officeShare(role, OFFICE.gallery);
  return isStore(role, id) ? officeShare(role, OFFICE.city) : 1;
}

const isStore = (role: Role, id: number) => rowOf(role, id).type === 'CITYTRIPOD';
const isOpen = (player: Player, id: number) => isFunctionOpen(player, placeOf(id)!.buttonid!);
const placeOf = rowsBy('maincityarr', 'buildid');

/** When a building has begun with the yield that comes next. */
function begunAt({ role, realm }: Player, id: number): number {
  const { rwdcd = 1 } = rowOf(role, id);
  const { taken } = buildings(role)[id];
  return taken + rwdcd * Math.floor((realm.clock.seconds() - taken) / rwdcd);
}

/** What stands in a store afterwards is less than one yield. */
function take(player: Player, id: number): Common.Reward[] {
  const gains = yieldOf(player, id);
  buildings(player.role)[id].taken = begunAt(player, id);
  return gains;
}

/** When an upgrade has ended or something was brought, the latest of all. */
function lastEvent(player: Player): number {
  const now = player.realm.clock.seconds();
  const events = IDS.flatMap(id => {
    const { lvExpire, taken } = buildings(player.role)[id];
    const times = timesOf(player, id);
    return [lvExpire, times && taken + times * rowOf(player.role, id).rwdcd!];
  });
  return Math.max(...events.filter(time => time <= now));
}

/** Ends upgrades, and pays out what needs no collecting. */
function keepUp(player: Player): void {
  const { role, realm } = player;
  for (const id of IDS) {
    const building = buildings(role)[id];
    if (building.lvExpire && building.lvExpire <= realm.clock.seconds()) {
      building.lv++;
      building.lvExpire = 0;
      player.send(MainCity.MsgBuildLvUpSuccRsp, { buildId: id, buildLv: building.lv });
      tellTeam(player);
    }
    if (timesOf(player, id) && !isStore(role, id) && isOpen(player, id)) payOut(player, id);
  }
}

function payOut(player: Player, id: number): void {
  const gains = take(player, id);
  pay(player, gains);
  if (rowOf(player.role, id).type) showGains(player, gains, IN_CITY);
}

const storesOf = (player: Player) =>
  IDS.filter(id => isStore(player.role, id)).map(buildId => ({ buildId, itemList: yieldOf(player, buildId) }));

tellInTime(lastEvent, player => {
  keepUp(player);
  player.send(MainCity.MsgBuildRwdUpdate, { list: storesOf(player) });
});

answer(MainCity.MsgMainCityInfoReq, player => {
  keepUp(player);
  const stores = storesOf(player);
  player.send(MainCity.MsgBuildInfoRsp, {
    list: IDS.map(id => {
      const { lv, lvExpire } = buildings(player.role)[id];
      return {
        id,
        lv,
        lvExpire,
        rwdExpire: begunAt(player, id),
        itemList: stores.find(({ buildId }) => buildId === id)?.itemList,
      };
    }),
  });
});

answer(MainCity.MsgGetRwdByBuildIdReq, (player, { buildId = 0 }) => {
  const { role } = player;
  if (!IDS.includes(buildId) || !isStore(role, buildId) || !isOpen(player, buildId))
    throw new Refusal(ErrorId.NoReward);
  // a second tap finds nothing, which is no fault
  const gains = timesOf(player, buildId) ? take(player, buildId) : [];
  trade(player, { give: gains });
  if (gains.length) showGains(player, gains, IN_CITY);
  player.send(MainCity.MsgBuildRwdUpdate, { list: [{ buildId, itemList: [] }] });
});

// ---- upgrades

answer(MainCity.MsgBuildLvUpReq, (player, { buildId = 0 }) => {
  const { role, realm } = player;
  keepUp(player);
  if (!IDS.includes(buildId) || !isOpen(player, buildId)) throw new Refusal(ErrorId.Closed);
  if (siteOf(role)) throw new Refusal(ErrorId.Busy);
  const { lvcd = 0, consume = 0, condition = 0, rolelv = 0 } = rowOf(role, buildId);
  if (!rowAt(buildId, buildingLevel(role, buildId) + 1)) throw new Refusal(ErrorId.AtMost);
  if (buildingLevel(role, HALL) < condition) throw new Refusal();
  if (ownHero(role).lv < rolelv) throw new Refusal(ErrorId.LowLevel);
  trade(player, { take: [{ id: CURRENCY.support, count: consume }] });
  buildings(role)[buildId].lvExpire = realm.clock.seconds() + lvcd;
  player.send(MainCity.MsgBuildLvUpRsp, { buildId });
});

/** Only one building is raised at a time. */
const siteOf = (role: Role) => IDS.find(id => buildings(role)[id].lvExpire);

for (const [item, seconds] of Object.entries(WATER_CLOCKS)) {
  effect(Number(item), (player, { id, count }) => {
    const buildId = siteOf(player.role);
    if (!buildId || count < 1) throw new Refusal();
    trade(player, { take: [{ id, count }] });
    const building = buildings(player.role)[buildId];
    building.lvExpire = Math.max(player.realm.clock.seconds(), building.lvExpire - seconds * count);
    player.send(MainCity.MsgQuickBuildLvUpRsp, { buildId, time: building.lvExpire });
    keepUp(player);
  });
}
