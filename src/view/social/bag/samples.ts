import type { Bag, Common } from '../../../../content/made/messages';
import { ownRole, type Samples } from '../../dev/kit/sample';

const UNWORN = { type: '', cardPos: 0, equipIndex: 0, exp: 0, rank: 0, refine: 0, star: 0, streng: 0, pour: 0 };
const NEVER_RAISED = { ...UNWORN, lv: 1, suit: 0, upCount: 0, clCount: 0 };

const things = (ids: number[], from: number, more: Partial<Common.Item> = {}): Common.Item[] =>
  ids.map((id, place) => ({ ...NEVER_RAISED, id, uid: from + place, count: 1, ...more }));

const items = [2016, 1202, 2009, 2023, 2007, 2021, 2022, 2006, 1176, 4507, 1004, 1013, 1114, 4101, 1006, 1019, 1131];
const heroes = [10104, 10105, 10110, 10114, 10115].map((id, place): Bag.BagHero => {
  const steps = { lv: 40 - 6 * place, rank: 3, star: 2, study: 0, awaken: 0, levelUpRate: 10_000 };
  return { id, uid: 100 + place, count: 1, ...steps, enter: false, etype: 0, cardPos: 0 };
});

export const samples: Samples = {
  common_bag_sys: {
    messages: {
      ...ownRole,
      MsgBagDataRsp: {
        mapBag: things(items, 1).map((item, place) => ({ ...item, count: (place * 37) % 90 || 1 })),
        cardBag: heroes,
        equipBag: things([31501, 31502, 31403, 31404, 31301, 31201], 200, { streng: 12 }),
        clothBag: things([32501, 32402, 32303], 300, { lv: 6 }),
        jewelyBag: things([33501, 33402], 400, { lv: 3 }),
        weaponBag: things([34602, 34401, 34201], 500, { lv: 0 }),
        mountBag: things([35601, 35301], 600, { lv: 0 }),
        soulBag: things([36501, 36402], 700),
        arrangeBag: things([50113, 50112], 800),
        counsellorBag: things([41602, 41401], 900, { randomSkill: [1, 2] }),
        corpsBag: things([42601, 42402], 1000, { lv: 2 }),
      },
    },
  },
  bag_choice_pop: { data: { id: 2016, count: 8 } },
  bag_choice_unit: { rows: [{ id: 31501, count: 2, click: cell => cell.setSelect(true), select: true }] },
};
