/*
 * Keeps what differs between the two workshops, the stove and the school, and lets views treat
 * both alike. A view passes its building id along, and `isStove` picks the texts, tables, store
 * slice and requests that belong to it. Id 17 is the stove and any other id counts as the school,
 * so a wrong id raises no error but reads the school's data. Nothing is cached: state, tables and
 * message types are looked up at each call.
 */
import type { MainCity as Messages } from '../../../../content/made/messages';
import { SETTING, VIEW } from '../../../../content/names';
import type { PaperRow } from '../../../../content/tables/city/city.rows';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';

const STOVE = 17;
/**
 * Start of the shop tab's entry. The colon belongs to it, so that an entry such as 190: does not
 * match.
 */
const CRAFTS = '19:';

const texts = {
  experience: 1001122,
  studying: 1001143,
  made: 1001131,
  failed: 1001132,
};

/**
 * Has the same keys as `school`, down to the texts, because views read them without asking which
 * workshop they have. `as const` keeps the table names as literal types instead of plain strings.
 */
const stove = {
  title: '百炼炉',
  scene: 'stove',
  work: 'fire',
  craft: '炼制',
  most: 1,
  tables: { masters: 'worker', studies: 'study', papers: 'paper', chances: 'composetool' } as const,
  text: {
    ...texts,
    rules: 1001123,
    noMaster: 1001124,
    materials: 1001125,
    choose: 1001126,
    chance: 1001127,
    noPlace: 1001129,
    working: 1001130,
    place: 1001133,
    idle: 1001144,
    papers: 1001802,
    papersOf: 1002177,
    morePapers: 1001140,
    aboutPapers: 1001152,
  },
};

/**
 * Only fields that both workshops have can be read from this union without a check, so a field
 * added to one belongs in the other as well.
 */
export type Workshop = typeof stove | typeof school;

const school = {
  title: '书院',
  scene: 'school',
  work: 'desk-read',
  craft: '研制',
  most: 10,
  tables: { masters: 'student', studies: 'studentstudy', papers: 'studentpaper', chances: 'stcomposetool' } as const,
  text: {
    ...texts,
    rules: 1001136,
    noMaster: 1001137,
    materials: 1002182,
    choose: 1001138,
    chance: 1001139,
    noPlace: 1001141,
    working: 1002179,
    place: 1001134,
    idle: 1002181,
    papers: 1002175,
    papersOf: 1002176,
    morePapers: 1001128,
    aboutPapers: 1002178,
  },
};

/** Materials are items and equipment; money comes in all the time, and changes nothing here. */
export const MATERIAL_EVENTS = ['MsgBagDataRsp', 'MsgMapBagItemDataUpdate', 'MsgEquipBagUpdate'] as const;

export const isStove = (buildId: number) => buildId === STOVE;
export const workshopOf = (buildId: number): Workshop => (isStove(buildId) ? stove : school);

/** What the server keeps of a workshop. */
interface State {
  level: number;
  exp: number;
  study: Messages.Study[];
  worker: Messages.Worker[];
  /** Nothing; 1 after a failure; 2, the paper, and for scholars how many were made in how many tries. */
  compose: number[];
}

/**
 * Brings two differently named slices into one shape. Both are read whichever workshop is asked
 * for, so each has to be an object. Before the first answer an empty slice gives level 1, no
 * experience and three empty lists.
 */
export function stateOf(buildId: number): State {
  const { NewStore } = kivra;
  // With level and experience taken out, the rest holds `study`, `worker` and `compose` under the
  // same names in both slices.
  const { swLv, swExp, ...forge } = NewStore.getData('StoveAllData');
  const { stLv, stExp, ...desk } = NewStore.getData('SchoolAllData');
  const [level = 1, exp = 0] = isStove(buildId) ? [swLv, swExp] : [stLv, stExp];
  const { study = [], worker = [], compose = [] } = isStove(buildId) ? forge : desk;
  return { level, exp, study, worker, compose };
}

/**
 * Pairs each action with the workshop's own message. The request that starts a craft is not among
 * them: the school's carries a count, the stove's does not.
 */
export function requestsOf(buildId: number) {
  const city = Proto_MAP.MainCity;
  return isStove(buildId)
    ? {
        study: city.MsgWorkerStudyReq,
        endStudy: city.MsgQuickStudyReq,
        endCraft: city.MsgQuickComposePaperReq,
        collect: city.MsgSWComposeResReq,
      }
    : {
        study: city.MsgStudentStudyReq,
        endStudy: city.MsgSTQuickStudyReq,
        endCraft: city.MsgSTQuickComposePaperReq,
        collect: city.MsgSTComposeResReq,
      };
}

/**
 * Ids of papers, to be turned into rows with `paperRow`; an empty list while the slice has none.
 */
export const knownPapers = (buildId: number): number[] =>
  kivra.NewStore.getData(isStove(buildId) ? 'PaperList' : 'SchoolPaperList').paper ?? [];

/**
 * The first entry of the reward is the product; further entries are ignored.
 */
export const productOf = ({ reward }: PaperRow) => getItemDataAtStr(reward, false)[0];

/** What one piece takes, with what the player has of each that was never raised. */
export function materialsOf({ consumes, equipitem = [] }: PaperRow) {
  const bag = kivra.DataMgr.getDataInst('Bag');
  // Equipment comes as pairs, so [31201, 2] becomes id 31201 with count 2, the shape in which the
  // other materials are read.
  const gear = equipitem.map(([id, count]) => ({ id, count }));
  // `timesFor` relies on `held` and `count` standing side by side: 33 held at 8 each and 90 at 10
  // give 4 and 9, so the paper can be made 4 times.
  return [...getItemDataAtStr(consumes, false), ...gear].map(({ id, count }) => ({
    id,
    count,
    held: bag.getItemCountExeLv(id),
  }));
}

/** How often the player has enough for a paper. */
export const timesFor = (paper: PaperRow): number =>
  Math.min(...materialsOf(paper).map(({ count, held }) => Math.floor(held / count)));

/**
 * Searches by the row's `id` and not by the table's key. Without an id no row matches and the
 * result is undefined.
 */
export const paperRow = (buildId: number, id?: number): PaperRow | undefined =>
  Object.values(Config(workshopOf(buildId).tables.papers) ?? {}).find(paper => paper.id === id);

/** Furnaces, desks and papers are sold on a tab of their own. */
export function openCraftShop(): void {
  // The position in this list is what the shop is given: with entries starting 3: and 19:,
  // `chooseNum` is 1.
  const tabs = setting(SETTING.shopTabs, []);
  openDesignatedUI(VIEW.shop, { chooseNum: tabs.findIndex(tab => tab.startsWith(CRAFTS)) });
}
