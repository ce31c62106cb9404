import { Config } from './config';

const run = (first: number, count: number) => Array.from({ length: count }, (_, i) => first + i);
/** Numbers from `first` on, each with the text that stands at the same place. */
const from = (first: number, ids: readonly number[]): Record<number, number> =>
  Object.fromEntries(ids.map((id, i) => [first + i, id]));

/** Words of the interface by their rows in `i18n`. */
const WORDS = {
  /** Attributes by their numbers. */
  EquipMentType: {
    ...from(1, run(1001598, 18)),
    ...from(20, run(1002762, 8)),
    ...from(28, [1002760, 1002761, 1002956, 1002957]),
    999: 1002339,
  },
  /** Gear by kind; equipment has a name for each slot. */
  EquipMentName: { 1: run(1001616, 4), 2: 1001620, 3: 1001621, 4: 1001622, 5: 1001623 },
  /** Jobs. */
  OccupationType: from(1, run(1001624, 4)),
  TourCheerTxt: [1001653, 1001654],
  /** States of a seat in the legion war. */
  StateName: run(1001663, 3),
  /** Posts in a legion, from 0. */
  PosName: run(1001659, 4),
  NoEquipment: 1001652,
  SellItem: 1001648,
  UseItem: 1001649,
  ReadyMaster: 1001647,
  TimeCount: 1001646,
  ruleTitle: 1001676,
  OffLine: 1001675,
  OnLine: 1001674,
  TANHEIN: 1001672,
  TANHE: 1001671,
  BTNNAMEUP: 1001670,
  UPNOW: 1001669,
  Big: 1001668,
  ClickOver: 1001667,
  ActEnd: 1001666,
  VoiceClose: 1001658,
  VoiceOpen: 1001657,
  TipsTitle: 1001656,
  Grade: 1001694,
  NotHave: 1001693,
  NotOnTheList: 1001692,
  Me: 1001677,
  Second: 1001678,
  Minute: 1001679,
  Day: 1001680,
  YEARS: 1001681,
  MONTH: 1001682,
  DAY: 1001683,
  Dot: 1001684,
  HOUR: 1001685,
  MINUTE: 1001686,
  TimeHour: 1001687,
  TongQian: 1001688,
  Thousand: 1001689,
  Million: 1001690,
  Billion: 1001691,
  TxtGet: 1002102,
  TxtTheMax: 1002085,
  TxtTheMin: 1002086,
  TxtOpen: 1002087,
  TxtNotOpen: 1002088,
  ContinueCard: 1002089,
  TxtNetErrorTips: 1002090,
  TxtNotData: 1002091,
  MoneySign: 1002414,
  DateDay: 1002416,
} as const;

/** Words that the login screen needs too, by their rows in `err`. */
const LOGIN_WORDS = {
  HaveNameAdd: 37024,
  AtLeastTwo: 37025,
  AtLeastThree: 37026,
  IncludeSpe: 37027,
  HaveExitName: 37028,
  IllegalName: 37029,
  PleaseName: 37030,
  TxtWenXinTips: 37031,
  TxtTongYi: 37032,
  WeiHu: 37041,
  WillStart: 37042,
  OpenService: 37043,
  MONTH1: 37058,
  DAY1: 37059,
} as const;

type Ids = number | readonly number[] | { readonly [key: string | number]: Ids };
type Texts<T> = T extends number
  ? string
  : T extends readonly unknown[]
    ? Record<number, string>
    : { -readonly [K in keyof T]: Texts<T[K]> };
type Tree = { [key: string]: string | Tree };

/** Short words of the interface, by name; empty until their table has loaded. */
export const lang = {} as Texts<typeof WORDS & typeof LOGIN_WORDS>;
fill(lang as Tree, { ...WORDS, ...LOGIN_WORDS }, () => '');

/** Reads the words of the interface from the table `i18n`. */
export function setLangArray(): void {
  const rows = Config('i18n');
  if (rows) fill(lang as Tree, WORDS, id => rows[id]?.value);
}

/** Reads the words of the login screen from the table `err`. */
export function setErrArray(): void {
  const rows = Config('err');
  if (rows) fill(lang as Tree, LOGIN_WORDS, id => rows[id]?.content);
}

function fill(texts: Tree, ids: object, find: (id: number) => string | undefined): void {
  for (const [name, id] of Object.entries(ids) as [string, Ids][]) {
    if (typeof id === 'number') {
      texts[name] = find(id) ?? '';
      continue;
    }
    texts[name] ??= {};
    fill(texts[name] as Tree, id, find);
  }
}
