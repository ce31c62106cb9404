import type { Common, Slices } from '../../../../content/made/messages';

export type BagSlice = Slices['bagInfo'];
/** A bag that has arrived: only then can it be counted. */
export type CountedBag = BagSlice & Required<Pick<BagSlice, 'countMgr' | 'countLvMgr'>>;
/** Anything in the bag; heroes have fewer fields than items. */
export type BagRecord = Pick<Common.Item, 'uid' | 'id'> & Partial<Common.Item>;

// Messages count in different ways: one that adds a levelled record counts it in both maps, for instance. The counts
// drift by that, until the next whole bag sets them right.

/** Counts a record of a whole bag in one of the two maps, unless it is worn. */
export function countRecord(bag: CountedBag, list: string, record: BagRecord): void {
  if (isWorn(record)) return;
  const isUpgraded = isRaisable(list) ? isRaised(record) : isLevelled(record);
  count(isUpgraded ? bag.countLvMgr : bag.countMgr, record.id, unitsOf(record));
}

export function countAdded({ countMgr, countLvMgr }: CountedBag, record: BagRecord): void {
  if (isWorn(record)) return;
  count(countMgr, record.id, unitsOf(record));
  if (isLevelled(record)) count(countLvMgr, record.id, unitsOf(record));
}

export function countReplaced({ countMgr, countLvMgr }: CountedBag, list: string, old: BagRecord, now: BagRecord) {
  if (list === 'corpsBag') {
    count(countMgr, now.id, changeOfTroops(old, now));
  } else if (now.count !== 0) {
    const change = list === 'mapBag' ? changeOfStack : isRaisable(list) ? changeOfRaisable : changeOfGear;
    count(countMgr, now.id, change(old, now));
    count(countLvMgr, now.id, changeOfLevelled(old, now));
  }
}

export function countRemoved({ countMgr, countLvMgr }: CountedBag, record: BagRecord): void {
  const counts = isLevelled(record) ? [countLvMgr, countMgr] : [countMgr];
  for (const each of counts) {
    count(each, record.id, -unitsOf(record));
    if (each[record.id] === 0) delete each[record.id];
  }
}

/** A record without a count is one unit. */
function unitsOf(record: BagRecord): number {
  return record.count || 1;
}

function count(counts: Record<number, number>, id: number, units: number): void {
  if (units) counts[id] = (counts[id] ?? 0) + units;
}

// ---- what a record is

const isOnHero = ({ cardPos }: BagRecord) => !!cardPos;
/** Troops are worn by slot alone. */
const isWorn = ({ cardPos, equipIndex }: BagRecord) => !!(cardPos || equipIndex);
const isLevelled = ({ lv = 0 }: BagRecord) => lv > 1;
/** Mounts and divine weapons start at level 0 and grow in four ways. */
const isRaisable = (list: string) => list === 'mountBag' || list === 'weaponBag';
const isRaised = ({ lv = 0, rank = 0, refine = 0, star = 0 }: BagRecord) => Math.max(lv, rank, refine, star) > 0;

// ---- by how many units a replacement changes a count

/** The new record tells the difference. */
function changeOfStack(_old: BagRecord, now: BagRecord): number {
  return now.count ?? 0;
}

function changeOfGear(old: BagRecord, now: BagRecord): number {
  if (isOnHero(old) === isOnHero(now)) return 0;
  return isOnHero(now) ? -1 : (now.count ?? 0);
}

function changeOfRaisable(old: BagRecord, now: BagRecord): number {
  if (isRaised(now)) return 0;
  if (isOnHero(now)) return isOnHero(old) ? 0 : -1;
  if (isOnHero(old)) return unitsOf(now);
  return isRaised(old) ? 1 : 0;
}

function changeOfLevelled(old: BagRecord, now: BagRecord): number {
  const isFree = !isOnHero(now);
  if (isFree && isLevelled(now) && (isOnHero(old) || !isLevelled(old))) return unitsOf(now);
  const isGone = !isLevelled(now) || (!isFree && !isOnHero(old));
  return isLevelled(old) && isGone ? -unitsOf(now) : 0;
}

/** Only troops at level 1 that stand nowhere count. */
function changeOfTroops(old: BagRecord, now: BagRecord): number {
  const isFirstLevel = now.lv === 1;
  let change = 0;
  if (isFirstLevel && !now.equipIndex !== !old.equipIndex) change += now.equipIndex ? -1 : 1;
  if (old.lv !== now.lv && !now.equipIndex) {
    if (isFirstLevel) change++;
    else if (old.lv === 1) change--;
  }
  return change;
}
