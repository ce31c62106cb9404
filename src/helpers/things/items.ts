import { VIEW } from '../../../content/names';
import { WHOLE } from '../../../content/rules/attributes';
import type { Attributes, RatedAttributes } from '../../../content/tables/forms';
import type { MonthcardRow } from '../../../content/tables/main/stage.rows';
import type { Tables } from '../../../content/tables/rows';
import type { GearRecord } from '../../global/attributes';
import { TAKEN } from '../../global/rewards';
import type { ViewId } from '../../global/views';
import { Config } from '../../tables/config';
import { rowWith } from '../../tables/row_with';
import { dataOf, deepCopyObj, getBuildDataById, getConfigData } from '../data';
import { i18n } from '../i18n';
import { setAlertName } from '../texts/markup';
import { isTimeStampEffective } from '../time';
import { openDesignatedUI } from '../ways/navigation';
import { currentStageRow } from '../ways/stages';
import { canAfford } from './prices';
import { getItemDataAtStr, type RewardDefinition } from './rewards';

/** Tables of things that can be taken back to their first grade. */
type RebornTable = {
  [N in keyof Tables]: 'reborncost' extends keyof Tables[N] ? N : never;
}[keyof Tables];

const TEXTS = { rebornTitle: 1001106, reborn: 1001153, rebornHero: 1002411 };

const typeOfItem = (id: number) => kivra.DataMgr.getDataInst('Bag').getItemType(id);

// ---- using and looking at items

/** Uses the first pile of that item in the bag. */
export function useBagItem(itemId: number, argument?: string | number | null, amount = 1): void {
  const owned = kivra.DataMgr.getDataInst('Bag').getBagItemAtItemId(itemId);
  if (!owned) return;
  const args = argument === undefined || argument === null ? {} : { args: [String(argument)] };
  kivra.Net.request(useRequest(itemId), { list: [{ id: Math.floor(owned.uid), count: amount, ...args }] });
}

function useRequest(itemId: number) {
  const { MsgUseFightBagItemReq, MsgUseRewardBagItemReq, MsgUseMapBagItemReq } = Proto_MAP.Bag;
  switch (typeOfItem(itemId)) {
    case 'BATTLEITEM':
      return MsgUseFightBagItemReq;
    case 'REWARD':
      return MsgUseRewardBagItemReq;
    default:
      return MsgUseMapBagItemReq;
  }
}

export function openItemView(id: number): void {
  if (typeOfItem(id) === 'CARD') {
    const hero = { id, lv: 1, star: 0, rank: 0 };
    kivra.ViewMgr.showUI('card_detail_pop', null, 0, { item: hero, hideButton: true });
  } else openDesignatedUI(VIEW.itemInfo, { id });
}

const UNRAISED = { lv: 0, rank: 0, star: 0, refine: 0 };
const EMPTY_SOCKETS = [2, 5, 6, 1].map(type => ({ type, level: 0 }));

/** Detail view of each kind of gear, and what it reads of the gear, as it is before anything was raised. */
const GEAR_VIEWS: Partial<Record<string, { view: ViewId; unraised: Omit<GearRecord, 'id'> }>> = {
  EQUIPMENT: { view: VIEW.equipment, unraised: { streng: 0, refine: 0, pour: 0, lithosList: EMPTY_SOCKETS } },
  ORNAMENT1: { view: VIEW.ornaments, unraised: { lv: 1 } },
  ORNAMENT2: { view: VIEW.silkBags, unraised: { lv: 1 } },
  WEAPON: { view: VIEW.weaponOfBag, unraised: UNRAISED },
  MOUNT: { view: VIEW.mountOfBag, unraised: UNRAISED },
};

export function openEquipView(gear: GearRecord, reborn = false, inBag = true, hideButton = true): void {
  const { view, unraised = {} } = GEAR_VIEWS[typeOfItem(gear.id) ?? ''] ?? {};
  const fields = Object.entries(deepCopyObj(unraised)).map(([name, usual]) => [
    name,
    gear[name as keyof GearRecord] ?? usual,
  ]);
  openDesignatedUI(view, { item: { id: gear.id, ...Object.fromEntries(fields) }, reborn, inBag, hideButton });
}

/** Asks before something is taken back to its first grade, and whether the player can pay for it. */
export function openReborn({ id }: { id: number }, table: RebornTable, sure: () => void): void {
  const row = getConfigData(id, table) as { reborncost?: RewardDefinition } | undefined;
  const [shown] = getItemDataAtStr(row?.reborncost);
  if (!shown) {
    console.log(row);
    return;
  }
  kivra.ViewMgr.showAlert({
    title: i18n(TEXTS.rebornTitle),
    describe: i18n(table === 'card' ? TEXTS.rebornHero : TEXTS.reborn, shown.count, setAlertName(id)),
    sureCallback: () => {
      const costs = getItemDataAtStr(row?.reborncost, false);
      if (canAfford(costs)) sure();
    },
  });
}

// ---- figures of items

/** Attributes of a piece of gear that was never raised. */
export function getBaseAttr(id: number): Attributes | RatedAttributes | undefined {
  const item = Config('item')?.[id];
  if (!item) {
    console.warn('没有这个道具', id);
    return undefined;
  }
  const gear = kivra.DataMgr.getDataInst('Card');
  switch (item.type) {
    case 'ORNAMENT1':
      return gear.getNowAndNextErnamentsData({ id, lv: 1 }, 0).nowData;
    case 'ORNAMENT2':
      return gear.getNowAndNextErnamentsData({ id, lv: 1 }, 1).nowData;
    case 'EQUIPMENT':
      return gear
        .getEquipAllAttr({ id, streng: 0, refine: 0, pour: 0 })
        .slice(0, 1)
        .map(({ type, value }) => [type, value]);
    case 'WEAPON':
      return gear.getAttrWepon({ id, rank: 0, refine: 0, star: 0 }, 1);
    case 'MOUNT':
      return gear.getAttrWepon({ id, rank: 0, refine: 0, star: 0 }, 0);
    default:
      return undefined;
  }
}

/** How many ways lead to the item. */
export function isItemHaveWarButton(id: number): number {
  return Config('item')?.[id]?.waybutton?.length ?? 0;
}

/** Whether, and how, the item shines in a view. */
export function itemIsLight(view: string, id: number): number | false {
  const shines = getConfigData(globalThis.viewLightId?.[view], 'light')?.light;
  return (shines && Config('item')?.[id]?.light) || false;
}

// ---- bonuses on income

/** The one multiple that is a plain factor. */
const PLAIN_MULTIPLE = 2;

export function getRatioAdd(type: number): number {
  const found = dataOf(kivra.NewStore.getData('OfficialMultiple').list, 'type', type);
  if (!found) return 1;
  return type === PLAIN_MULTIPLE ? found.multiple : found.multiple / WHOLE;
}

/** What one use of a piece of the royal treasure grants: so many times the income of that currency. */
export function getBaseAdd({ type, lv }: { type: number; lv: number }, kind: number): { id: number; count: number } {
  const piece = rowWith('royalty', { type, lv });
  const times = piece?.skillattr ?? 0;
  const income = INCOMES[kind]?.();
  if (!income) return { id: kind, count: times };
  const percent = WHOLE + (piece?.lvattr ?? 0) + income.bonus;
  return { id: kind, count: (times * income.amount * percent) / WHOLE };
}

/** Income by currency, and its bonus in 1/10000. */
const INCOMES: Record<number, () => { amount: number; bonus: number }> = {
  2: () => ({ amount: idleIncome(0), bonus: monthCardBonus('exp') }),
  4: () => ({ amount: idleIncome(1), bonus: monthCardBonus('coin') }),
  6: () => ({ amount: cityIncome(), bonus: officeBonus() }),
};

/** A reward of the idle stage. */
function idleIncome(place: number): number {
  return getItemDataAtStr(currentStageRow()?.hangreward, false)[place]?.count ?? 0;
}

/** What an active month card adds to an income, in 1/10000. */
export function monthCardBonus(column: keyof MonthcardRow): number {
  const { monBuy, monEnd = 0, superBuy } = kivra.NewStore.getData('monthInfo');
  const bonus = (card: number) => Config('monthcard')?.[card]?.[column] ?? 0;
  return (monBuy && isTimeStampEffective(monEnd) ? bonus(1) : 0) + (superBuy ? bonus(2) : 0);
}

/** The office, a row of `officialrank`, that raises what the city yields. */
const CITY_OFFICE = 6;

function officeBonus(): number {
  const office = kivra.NewStore.getData('OfficialRank').awdStatus?.[CITY_OFFICE - 1];
  return office?.status === TAKEN ? (Config('officialrank')?.[CITY_OFFICE]?.attrshow ?? 0) : 0;
}

/** Buildings that yield resources. */
const [FIRST_YIELDING, LAST_YIELDING] = [2, 9];

function cityIncome(): number {
  const role = kivra.DataMgr.getDataInst('Role');
  return Object.values(Config('maincityarr') ?? {})
    .filter(({ buildid = 0 }) => buildid >= FIRST_YIELDING && buildid <= LAST_YIELDING)
    .filter(({ buttonid = 0 }) => role.getButtonOpenOrClose(buttonid))
    .reduce((sum, { buildid = 0 }) => sum + buildingIncome(buildid), 0);
}

function buildingIncome(buildid: number): number {
  const building = getBuildDataById(buildid);
  const level = building && rowWith('maincity', { buildid, lv: building.lv });
  return level ? (getItemDataAtStr(level.loopreward, false)[0]?.count ?? 0) : 0;
}
