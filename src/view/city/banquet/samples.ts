/*
 * Made-up banquets, guests and log entries with which the banquet views can be opened without a
 * server. One list of guests is cut into slices for the banquets, the rows and the log, so a
 * change to it shows up in many samples. The list of banquets is used both as a reply and through
 * showList, and the table at the end joins this data to views by name.
 */
import type { Banquet, Replies } from '../../../../content/made/messages';
import { BUTTON, HERO } from '../../../../content/names';
import { tellAll } from '../../dev/kit/open_view';
import { now, OWN_ID, ownRole, type Samples } from '../../dev/kit/sample';
import { sampleTeam, spareHeroes } from '../../heroes/team/sample_team';
import { GRAND, SMALL } from './banquet_texts';

const GUESTS: [name: string, hero: number, lv: number, prestige: number][] = [
  ['青萝', HERO.zhangFei, 58, 1280],
  ['司马长歌', HERO.huangZhong, 55, 960],
  ['何惊鸿', HERO.sunCe, 52, 840],
  ['李长风', HERO.luXun, 49, 655],
  ['千钧', HERO.maChao, 48, 610],
  ['小楼听雨', HERO.simaYi, 45, 480],
];
/**
 * The roleId comes from the place in the list: the six guests get 20 to 25.
 */
const guests = GUESTS.map(
  ([roleName, id, lv, prestige], place): Banquet.Guest => ({ roleId: 20 + place, roleName, uid: 0, id, lv, prestige }),
);
/**
 * The third guest under the player's own id, so that one banquet has the player at its table.
 */
const own = { ...guests[2], roleId: OWN_ID };

/**
 * The second banquet gets OWN_ID by its holder's name; the others take their key as roleId.
 */
const banquet = (key: number, roleName: string, type: number, left: number, roleList: Banquet.Guest[]) => ({
  key,
  type,
  roleId: roleName === '白马听风' ? OWN_ID : key,
  roleName,
  times: now + left,
  roleList,
});
/**
 * Covers tables with six, three, one and no guests, in both types.
 */
const list = [
  banquet(1, '醉卧沙场', GRAND, 5076, guests),
  banquet(2, '白马听风', SMALL, 2832, guests.slice(0, 3)),
  banquet(3, '何惊鸿', GRAND, 3770, [own]),
  banquet(4, '青萝', SMALL, 1868, []),
  banquet(5, '司马长歌', SMALL, 765, []),
  banquet(6, '韦孤城', GRAND, 333, guests),
];

const messages: Partial<Replies> = {
  ...ownRole,
  ...sampleTeam,
  MsgBanquetInfoRsp: { list },
  MsgMainPassLvUpdate: { passLv: 140 },
};
const page = (button: number) => ({ name: 'banquet_base_sys', data: { page: button } });
const showList = () => tellAll({ MsgBanquetInfoRsp: { list } });
/**
 * Lengths 4, 2, 0 and 2, the last entry being the one with status 1.
 */
const log = [
  { status: 0, type: GRAND, list: guests.slice(0, 4) },
  { status: 0, type: SMALL, list: guests.slice(0, 2) },
  { status: 0, type: SMALL, list: [] },
  { status: 1, type: SMALL, list: guests.slice(4) },
];

/**
 * In the rows of banquet_up_unit, isJoin is !place, hence true for the first hero alone.
 */
export const samples: Samples = {
  banquet_base_sys: { messages, opened: showList },
  banquet_home_sys: { messages, hub: page(0), opened: showList },
  banquet_hold_sys: { messages, hub: page(BUTTON.ownBanquet) },
  banquet_exchange_sys: { messages, hub: page(BUTTON.prestige) },
  banquet_home_unit: { messages, rows: list.slice(0, 3).map(banData => ({ banData, clickBack() {} })) },
  banquet_txt_unit: { messages, rows: guests },
  banquet_up_unit: {
    messages,
    rows: spareHeroes
      .slice(0, 3)
      .map((cardInfo, place) => ({ cardInfo, endTime: now + 1868, isJoin: !place, clickBack() {} })),
  },
  banquet_up_sys: { messages, data: { banData: list[0], clickBack() {} } },
  banquet_log_sys: { messages, opened: () => tellAll({ MsgBanquetLogRsp: { list: log } }) },
  banquet_log_unit: { messages, rows: log },
};
