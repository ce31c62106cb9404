/*
 * Sample data that lets the mail and chat views be shown with content. The same mails and lines
 * serve twice: as messages in the shape a server would send, and as rows for the single units.
 */
import type { Mail } from '../../../../content/made/messages';
import { CURRENCY, ITEM } from '../../../../content/names';
import { chatLine, OWN_ID, ownRole, type Samples } from '../../dev/kit/sample';

/**
 * In seconds. Each mail is 4000 seconds older for every step of its id, so mail 1 is the newest.
 */
const TIME = 1_799_000_000;
const gifts = [
  { id: CURRENCY.gold, count: 300 },
  { id: CURRENCY.coin, count: 1500 },
  { id: ITEM.recruitOrder, count: 2 },
  { id: ITEM.quarterClock, count: 20 },
];

const mail = (mailId: number, titleStr: string, text: string, more: Partial<Mail.Mail> = {}): Mail.Mail => ({
  mailId,
  titleId: 0,
  titleStr,
  txtId: 0,
  str: [text],
  name: '&&SYSTEM&&',
  time: TIME - mailId * 4000,
  status: 0,
  state: 0,
  ...more,
});

/**
 * Covers the cases a letter can be in: gifts to claim (1, 2), unread without gifts (3), gifts
 * claimed (4) and read (5).
 */
const mails = [
  mail(1, '军团战捷报', '今夜一战，主公率龙骧营连克三城，名列第三。特备薄礼犒赏三军，请主公查收，来日再战！', {
    attach: gifts,
    state: 1,
  }),
  mail(2, '竞猜得中', '恭喜主公猜中。', { attach: gifts.slice(0, 2), state: 1 }),
  mail(3, '入营须知', '入营之后，戌时集合。', { name: '醉卧沙场' }),
  mail(4, '竞技场每日奖励', '请查收。', { attach: gifts.slice(1, 3), state: 2, status: 1 }),
  mail(5, '停服维护告示', '寅时维护，请主公提前下线。', { status: 1 }),
];

/**
 * `more` comes last, so it can replace anything in the message, as the `txtId` of the third line
 * does beside an empty text.
 */
const line = (roleId: number, text: string, more: object = {}, channel = 1) => ({
  channel,
  roleId,
  msg: { ...chatLine(text), roleId, ...more },
});
const lines = [
  line(7, '虎牢关第三波总被骑兵冲散，怎么破？', { name: '狂歌纵酒', lv: 110, time: 1 }),
  line(8, '前排换盾兵，诸葛亮放后排攒怒气，第二回合就能放大招。', { time: 2 }),
  line(8, '', { txtId: 1001465, time: 3 }, 11),
  line(OWN_ID, '照此布阵，一战而下，多谢赐教！', { name: '白马听风', lv: 36, time: 4 }),
  line(9, '龙骧营招人，军团战天天满员，来就有位置。', { name: '青萝', lv: 70, aid: 1, time: 5 }),
];
const messages = { ...ownRole, MsgWorldChatUpdate: { msgList: lines }, MsgMailListRsp: { list: mails } };
/**
 * The callbacks do nothing, so a tap on a sample does not open or close it.
 */
const entry = { isOpen: false, turn() {}, leave() {} };

/**
 * The mail unit gets the first three mails, and only the one at place 0 is open.
 */
export const samples: Samples = {
  common_email_sys: { messages },
  common_chat_unit: { rows: [...lines, { msg: chatLine('青萝 为军团捐献了200元宝') }], messages },
  common_email_unit: { rows: mails.slice(0, 3).map((each, place) => ({ ...entry, mail: each, isOpen: !place })) },
};
