import type { Chat, Replies } from '../../../../content/made/messages';
import { ACTIVITY, HERO } from '../../../../content/names';
import { DAY } from '../../../../content/rules/time';
import type { DataOf, Opened, ScriptOf, ViewName } from '../../../global/view_names';
import type { Hub } from './hubs';

/** What each row of a list gets. */
type RowOf<Name extends ViewName> =
  ScriptOf<Name> extends { initData(place: number, row: infer Row, ...more: never[]): void } ? Row : unknown;

/** What a view gets to show when it is opened outside of a game. */
export interface Sample<Name extends ViewName> {
  /** Its open data. */
  data?: DataOf<Name>;
  /** What the server would have sent before. */
  messages?: Partial<Replies>;
  /** All else that has to be there. */
  before?(): void;
  /** The hour of the day, in China; else it is now. */
  hour?: number;
  /** The screen that shows it as a page, where no table says so. */
  hub?: Hub;
  /** What its opener does once it stands. */
  opened?: Opened<Name>;
  /** For a row of lists, or anything else that stands in another view: what each of several gets. */
  rows?: readonly RowOf<Name>[];
  /** What its owner does with each that has no `initData`, before and after it is shown. */
  made?(row: ScriptOf<Name>, place: number): void;
  filled?(row: ScriptOf<Name>, place: number): void;
}

/** By the name of the view. */
export type Samples = { [Name in ViewName]?: Sample<Name> };

/** In seconds, as the server tells times. */
export const now = Math.floor(Date.now() / 1000);
const runningActivity = (actId: number) => {
  const [start, end] = [now - DAY, now + 3 * DAY];
  return { uid: `${actId}-1`, actId, openTimeS: start, openTimeE: end, showTimeS: start, showTimeE: end, timeType: 1 };
};

/** Activities that run, with their rules. */
export const running = (...actIds: number[]): Partial<Replies> => ({
  MsgActListRsp: { list: actIds.map(runningActivity) },
});

/** The stage of a player who has come far, with what runs there. */
export const farStage: Partial<Replies> = {
  MsgMainPassLvUpdate: { passLv: 127 },
  ...running(
    ACTIVITY.monthCard,
    ACTIVITY.levelRush,
    ACTIVITY.hatching,
    ACTIVITY.weekend,
    ACTIVITY.abacus,
    ACTIVITY.dailyGift,
  ),
};

/** What somebody else writes. */
export const chatLine = (text: string): Chat.ChatMsg => ({
  roleId: 7,
  name: '醉卧沙场',
  lv: 95,
  servId: 1,
  str: [text],
  txtId: 0,
  key: 0,
  aid: 0,
  cityId: 0,
  time: 1,
  expired: 0,
  player: [],
  item: [],
  num: [],
});

/** Who is playing while views are looked at. */
export const OWN_ID = 100_001;
export const ownRole: Partial<Replies> = {
  MsgRoleAttrUpdate: {
    data: Object.entries({
      roleId: OWN_ID,
      name: '白马听风',
      head: HERO.ownSpear,
      job: 1,
      sex: 1,
      lv: 36,
      gold: 3280,
      coin: 86_400,
      exp: 1_280_000,
      support: 126_000,
      bless: 3860,
    }).map(([name, value]) => ({
      name,
      value: String(value),
    })),
  },
};
