import type { Tables } from '../../content/tables/rows';
import { Config } from '../tables/config';
import { tell } from './tell';
import { getCountDownByTimeStamp, isTimeStampEffective } from './time';

type Maybe<T> = T | null | undefined;
/** Elements in a list or by their ids, as tables have them. Ids are walked rising. */
type Collection<T> = readonly T[] | Readonly<Record<string, T>>;
type Field<T> = keyof T & string;
type Fields<T> = Field<T> | readonly Field<T>[];
type Ask<T, R> = (key: string, element: T) => R;

const NOT_FOUND = -1;
/** `i18n`: a building is being raised. */
const BUILDING_BUSY = 1001170;
/** Place of the boss in a hostile team. */
const BOSS = 4;

/** A number equals its decimal text: ids come as both. */
export function isAlike(a: unknown, b: unknown): boolean {
  // biome-ignore lint/suspicious/noDoubleEquals: the one place that means it
  return a == b;
}

// ---- lookups

/** Asks about every element in the order of keys, and gives the first answer that is not empty. */
function firstAnswer<T, R>(
  rows: Maybe<Collection<T>>,
  ask: Ask<T, R>,
  counts: (answer: R) => boolean = Boolean,
): R | undefined {
  const elements = (rows ?? {}) as Record<string, T>;
  for (const key of Object.keys(elements)) {
    const answer = ask(key, elements[key]);
    if (counts(answer)) return answer;
  }
  return undefined;
}

/** Compares each field with the value at its place; where there is none, with the last one before. */
function matcher<T>(fields: Fields<T>, values: unknown): Ask<T, boolean> {
  const names = (typeof fields === 'string' ? [fields] : fields) as readonly Field<T>[];
  const given = Array.isArray(values) ? values : [values];
  let value: unknown;
  const wanted = names.map((name, i) => {
    value = given[i] ?? value;
    return { name, value };
  });
  return (_key, element) => wanted.every(({ name, value }) => isAlike(element[name], value));
}

/** The first element whose fields have these values, or the first answer of a function that is not empty. */
export function dataOf<T, R>(rows: Maybe<Collection<T>>, ask: Ask<T, R>): R | undefined;
export function dataOf<T>(rows: Maybe<Collection<T>>, fields: Fields<T>, values: unknown): T | undefined;
export function dataOf<T>(rows: Maybe<Collection<T>>, fields: Fields<T> | Ask<T, unknown>, values?: unknown): unknown {
  if (typeof fields === 'function') return firstAnswer(rows, fields);
  const fits = matcher(fields, values);
  return firstAnswer(rows, (key, element) => (fits(key, element) ? element : undefined));
}

/** All elements whose fields have these values: a list of those in a list, else a record under their old keys. */
export function datasOf<T>(
  rows: Maybe<readonly T[]>,
  fields: Fields<T> | Ask<T, unknown>,
  values?: unknown,
): T[] | undefined;
export function datasOf<T>(
  rows: Maybe<Readonly<Record<string, T>>>,
  fields: Fields<T> | Ask<T, unknown>,
  values?: unknown,
): Record<string, T> | undefined;
export function datasOf<T>(rows: Maybe<Collection<T>>, fields: Fields<T> | Ask<T, unknown>, values?: unknown) {
  if (!rows || isEmptyObj(rows)) return undefined;
  const fits = typeof fields === 'function' ? fields : matcher(fields, values);
  const found = Object.entries<T>(rows as Record<string, T>).filter(([key, element]) => fits(key, element));
  return Array.isArray(rows) ? found.map(([, element]) => element) : Object.fromEntries(found);
}

/** The key, always a text, of the first element with this value, or the first answer above -1; -1 without any. */
export function indexOf<T, R extends Maybe<string | number>>(
  rows: Maybe<Collection<T>>,
  ask: Ask<T, R>,
): NonNullable<R> | -1;
export function indexOf<T>(rows: Maybe<Collection<T>>, field: Field<T>, value: unknown): string | -1;
export function indexOf<T>(
  rows: Maybe<Collection<T>>,
  field: Field<T> | Ask<T, Maybe<string | number>>,
  value?: unknown,
) {
  if (typeof field === 'function') {
    return firstAnswer(rows, field, answer => Number(answer ?? NOT_FOUND) > NOT_FOUND) ?? NOT_FOUND;
  }
  const list = Array.isArray(value) && JSON.stringify(value);
  const fits = (own: unknown) => (list && Array.isArray(own) ? JSON.stringify(own) === list : isAlike(own, value));
  return firstAnswer(rows, (key, element) => (fits(element[field]) ? key : undefined)) ?? NOT_FOUND;
}

export { indexOf as keyOf };

/** The row of a table by its key. Whoever has the row itself already gets it back. */
export function getConfigData<N extends keyof Tables>(
  key: Maybe<string | number | Tables[N]>,
  name: N,
): Tables[N] | undefined {
  return typeof key === 'object' ? (key ?? undefined) : Config(name)?.[String(key)];
}

/** The row whose range, a pair in that field, holds the value. */
export function getSectionCfg<N extends keyof Tables>(name: N, field: Field<Tables[N]>, value: number) {
  const rows = Object.values(Config(name) ?? {});
  const range = (row: Tables[N]) => row[field] as readonly [low: number, high: number];
  const next = rows.find(row => range(row)[1] >= value);
  if (next && range(next)[0] <= value) return next;
  const last = rows.at(-1);
  return last && range(last)[1] <= value ? last : null;
}

// ---- values and collections

export function typeOf(value: unknown) {
  if (value === null || value === undefined) return 'null';
  if (Array.isArray(value)) return 'array';
  return value instanceof Date ? 'date' : typeof value;
}

export function isEmptyObj(value: Maybe<object>): boolean {
  return !value || Object.keys(value).length === 0;
}

export function getObjFirstValue<T>(record: Maybe<Record<string, T>>, withKey?: false): T | undefined;
export function getObjFirstValue<T>(
  record: Maybe<Record<string, T>>,
  withKey: boolean,
): { key: string; value: T } | undefined;
export function getObjFirstValue<T>(record: Maybe<Record<string, T>>, withKey = false) {
  const [first] = Object.entries(record ?? {});
  if (!first) return undefined;
  const [key, value] = first;
  return withKey ? { key, value } : value;
}

export function objToArr<T>(record: Maybe<Readonly<Record<string, T>>>): T[] {
  return typeOf(record) === 'object' ? Object.values(record ?? {}) : [];
}

export function arrClearRepeat<T>(list: Maybe<readonly T[]>): T[] {
  return Array.isArray(list) ? [...new Set(list)] : [];
}

export function removeByValue(list: unknown[], value: unknown): void {
  for (let i = list.length - 1; i >= 0; i--) if (isAlike(list[i], value)) list.splice(i, 1);
}

export function elementAndLengthEqual(a: readonly unknown[], b: readonly unknown[]): boolean {
  return a.length === b.length && a.every(each => b.includes(each)) && b.every(each => a.includes(each));
}

export function batchChangeValue<T, K extends Field<T>>(rows: Maybe<Collection<T>>, field: K, value: T[K]): void {
  for (const element of Object.values<T>((rows ?? {}) as Record<string, T>)) element[field] = value;
}

// ---- copies

const hasFields = (value: unknown): value is Record<string, unknown> => ['array', 'object'].includes(typeOf(value));

/** Merges the source into the target, which shares no record or list with it afterwards. */
export function copyObj(source: object, target: object): void {
  const into = target as Record<string, unknown>;
  for (const [key, value] of Object.entries(source)) {
    const own = into[key];
    if (hasFields(value) && hasFields(own)) copyObj(value, own);
    else into[key] = deepCopyObj(value);
  }
}

export function deepCopyObj<T>(value: T): T {
  if (!hasFields(value)) return value;
  const copy = Array.isArray(value) ? [] : {};
  copyObj(value, copy);
  return copy as T;
}

/** A deep copy of a list. Anything else is returned as it is. */
export function deepCopy<T extends object>(value: T): T;
export function deepCopy<T>(value: T): T | undefined;
export function deepCopy<T>(value: T): T | undefined {
  if (!value) return undefined;
  return Array.isArray(value) ? JSON.parse(JSON.stringify(value)) : value;
}

// ---- the player's records

export function getBuildDataById(id: number) {
  return dataOf(kivra.NewStore.getData('CityBuildInfo').list, 'id', id) ?? false;
}

/** Seconds until the building is done that is being raised, and a word about it; false when none is. */
export function isBuildUpLv(): number | false {
  const { list } = kivra.NewStore.getData('CityBuildInfo');
  const busy = list?.find(({ lvExpire }) => isTimeStampEffective(lvExpire));
  if (!busy) return false;
  tell(BUILDING_BUSY);
  return getCountDownByTimeStamp(busy.lvExpire);
}

export function getBossInfo(teamId: number) {
  const [, robot] = Config('robotpool')?.[teamId]?.robotid[BOSS] ?? [];
  return getConfigData(robot, 'robot');
}

export function getNowBossId(type: number): number | undefined {
  return dataOf(kivra.NewStore.getData('dzBossInfo').bossInfo, 'type', type)?.id;
}

export function getFriendData(roleId: number) {
  return dataOf(kivra.NewStore.getData('friendInfo').list, 'roleId', roleId) ?? false;
}

export function getSettingValue(id: number): boolean {
  return !!dataOf(kivra.NewStore.getData('settingInfo').list, 'id', id)?.value;
}

export function getCurrentDressId(list: Maybe<readonly { id: number; dressed?: unknown }[]>): number | null {
  return list?.findLast(({ dressed }) => dressed)?.id ?? null;
}

/** Place in the sheet of the face that a chat text like "#12" stands for. */
export function isFaceId(text: string) {
  return Config('faces')?.[Number(text.split('#')[1])]?.position;
}

// ---- texts

let errorTextsComing = false;

/** A text of the table `err`. Nothing while the table is on its way: ask again. */
export function getErrTxt(id: number): string | undefined {
  const rows = Config('err');
  if (rows) return rows[id]?.content ?? '';
  if (errorTextsComing) return undefined;
  errorTextsComing = true;
  const done = () => {
    errorTextsComing = false;
  };
  kivra.ResMgr.initLoginConfig(done);
  return undefined;
}

export { setErrArray as loadErrCnData, setLangArray as loadLangCnData } from '../tables/lang_cn';
