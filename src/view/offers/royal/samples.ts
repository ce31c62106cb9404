/*
 * Supplies invented state with which the royal views can be shown by themselves. The shared
 * `messages` stand for a server's answers, among them a bag with royal orders and a codex of eight
 * treasures. Each entry then adds what its view needs: rows for a list unit, data for a popup, or
 * a step to run once it is open.
 */
import type { OfficialRank, Replies } from '../../../../content/made/messages';
import { ACTIVITY, ITEM } from '../../../../content/names';
import { farStage, ownRole, running, type Samples } from '../../dev/kit/sample';
import { stacks } from '../../dev/kit/things';

/**
 * The authority follows the status: 84 for a piece of status 1, and 0 for one of status 0.
 */
const piece = (type: number, lv: number, status = 1): OfficialRank.Atlas => ({
  type,
  lv,
  status,
  kingNum: status * 84,
});
/**
 * Mixes both statuses with levels from 0 to 3. The order matters, as samples below pick their
 * pieces by index.
 */
const list = [
  piece(ITEM.redSkySword, 0, 0),
  piece(ITEM.palaceLamp, 1),
  piece(ITEM.bronzeHorse, 0),
  piece(ITEM.mountainCenser, 3),
  piece(ITEM.seismoscope, 0, 0),
  piece(ITEM.phoenixCup, 0, 0),
  piece(ITEM.goldenBells, 2),
  piece(ITEM.jadeBeast, 0, 0),
];
const lamp = list[1];

const messages: Partial<Replies> = {
  ...ownRole,
  ...farStage,
  ...running(ACTIVITY.royalTreasure),
  MsgBagDataRsp: { mapBag: stacks([ITEM.royalOrder, 12]) },
  MsgAtlasDataRsp: { list },
};

export const samples: Samples = {
  palacekings_sys: {
    messages,
    // The view listens for this message, so it is dispatched once the view is open: the mark
    // appears and the luck stands at 36.
    opened: () => kivra.NewStore.dispatchData(Proto_MAP.Activity.MsgKSDrawInfoRsp.id, { rwdStatus: 1, lucknum: 36 }),
  },
  palacekings_reward_pop: { messages },
  palacekings_reward_unit: {
    rows: [
      { name: '镇库之宝', chance: 33, rewards: [{ id: ITEM.redSkySword, count: 1 }] },
      {
        name: '奇珍',
        chance: 800,
        rewards: [ITEM.orangeGearChoice, ITEM.weaponChoice, ITEM.mountChoice].map(id => ({ id, count: 1 })),
      },
    ],
  },
  palacekings_book_sys: { messages },
  palacekings_book_unit: {
    messages,
    rows: list
      .slice(0, 2)
      .map((entry, place) => ({ entry, row: { name: '长信宫灯', pic: `scene/royal-${['sword', 'lamp'][place]}` } })),
  },
  palacekings_bookdetail_pop: { messages, data: lamp },
  palacekings_bookup_pop: {
    messages,
    data: { item: lamp, cfg: { name: '长信宫灯', lvdes: [2200132, 2200132], lvattr: [5, 6] } },
  },
  palacekings_choose_pop: { messages, data: list[3] },
  palacekings_choose_unit: {
    messages,
    rows: [ITEM.rankPill, ITEM.starJade].map(id => ({ id, count: 100, choose() {} })),
  },
  palacekings_detail_pop: {
    // The name of the picture has no slash, so `setData` looks it up as a frame instead of loading
    // a picture from `art/`.
    opened(view) {
      view.setData({
        pic: 'rank-seal-2-1',
        name: '太守',
        effect: '官阶效果',
        condtion: '永久卡收益+5%',
        des: '银印青绶，秩二千石。牧守一郡，劝课农桑，缉盗安民。',
      });
      view.setSpItemScale();
    },
  },
};
