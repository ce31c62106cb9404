/*
 * Asks the `Card` data class about heroes, their attributes and their gear, and compares the
 * answers with numbers reckoned by hand. The calls go through the data manager, so they also show
 * that the class offers the functions of its separate modules. Tables and slices are built once
 * and shared by all tests, so no question may change them. The last test works through the global
 * `OtherData` instead of the store.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import '../../global';
import type { OtherPeople, Slices } from '../../../content/made/messages';
import { UNTRAINED } from '../../../content/rules/attributes';
import type { Hero } from './card/hero_lists';
import { data_mgr } from './data_mgr';

/**
 * In an attribute entry a third number of 1 marks a share in hundredths of a percent: [2, 100, 1]
 * is 1% on attribute 2. Extra bonuses and talents put their threshold in front. The equipment is
 * asked for at refine 12 and pour 2: attribute 2 is 50 + 12 = 62, attribute 5 is 2 × 3 = 6, and
 * attribute 7 is 30, from the last threshold reached, not the sum of both.
 */
const TABLES: Record<string, object> = {
  card: {
    1: { lead: 1, quality: 5, type: 1 },
    2: {
      quality: 5,
      type: 2,
      baseattr: [
        [1, 1000],
        [2, 100],
      ],
      lvupattr: [[2, 10]],
      advanceattr: [[2, 5, 0]],
      starattr: [[2, 100, 1]],
      lvextra: [
        [10, 2, 200, 1],
        [20, 2, 300, 1],
        [30, 2, 5000, 1],
      ],
      studyextra: [
        [5, 1, 1000, 1],
        [10, 1, 2000, 1],
        [10, 7, 2000, 1],
      ],
    },
    3: { quality: 3, type: 2 },
    4: { quality: 5, type: 2 },
  },
  configvalue: { 10028: { content: '10000|8000|8000|1000' }, 10133: { content: '#1' }, 10134: { content: '#2' } },
  equipment: {
    1: {
      lvattr: [[2, 10]],
      initial: [
        [1, 100],
        [2, 50],
      ],
      refineattr: [[2, 1]],
      irrigateattr: [[5, 3]],
      refinelvattr: [
        [5, 7, 20],
        [10, 7, 30],
        [15, 7, 40],
      ],
    },
  },
  gem: {
    1: {
      type: 1,
      lv: 2,
      attr: [
        [1, 1000],
        [2, 9],
      ],
    },
  },
  specialty: {
    1: {
      initial: [
        [2, 100, 0],
        [1, 55, 0],
        [3, 9, 1],
      ],
      lvattr: [[2, 10, 0]],
    },
  },
  jewely: { 1: { initial: [[2, 7, 0]], lvattr: [[2, 2, 0]] } },
  mount: {
    1: {
      initial: [
        [2, 100, 0],
        [1, 500, 0],
      ],
      lvattr: [[2, 5, 0]],
      cultureattr: [[2, 1, 0]],
      refineattr: [[2, 100, 1]],
      talent: [
        [1, 2, 500, 1],
        [3, 2, 900, 1],
        [5, 2, 5000, 1],
      ],
      linkcard: [2],
      linkattr: [[1, 1000, 1]],
    },
  },
};

/**
 * `more` comes last, so it can override any untrained value.
 */
const hero = (uid: number, id: number, more = {}) => ({ ...UNTRAINED, uid, id, ...more });

/**
 * The lead at position 1 stands second in the list, so taking simply the first member would give
 * the wrong hero. Uid 41 is in the camp, and card 9 is marked in `cardIdUp` but has no row in the
 * card table. The bag list is out of order on purpose of the sorting checks below: quality first,
 * then the lower id.
 */
const slices = {
  groupData: {
    list: [
      { pos: 2, uid: 20, id: 2 },
      { pos: 1, uid: 10, id: 1 },
    ],
  },
  MagicData: { list: [{ pos: 1, uid: 41 }] },
  bagInfo: {
    cardIdUp: { 9: true },
    cardUidData: { 21: hero(21, 2), 31: hero(31, 3) },
    cardBag: [
      hero(10, 1, { cardPos: 1, enter: true }),
      hero(31, 3),
      hero(41, 4, { enter: true }),
      hero(42, 4, { star: 1 }),
      hero(21, 2),
      hero(91, 9),
    ],
  },
  horseData: { list: [{ cardPos: 1 }, { cardPos: 2, equipPos: [{ uid: 5, id: 5 }] }] },
} as unknown as Partial<Slices>;

const cards = () => kivra.DataMgr.getDataInst('Card');
/**
 * Keeps the order, so comparing uids checks the sorting as well.
 */
const uids = (heroes: readonly { uid: number }[]) => heroes.map(({ uid }) => uid);

beforeEach(() => {
  // Some questions log by design: card 9 has no row when its quality is looked up, and uid 77 is
  // not in the bag.
  vi.spyOn(console, 'error').mockReturnValue();
  vi.spyOn(console, 'log').mockReturnValue();
  fakeTables(TABLES);
  // The teams of the country war come from a global, not from the store. Flattened they are 20, 31
  // and 0, and the 0 matches no hero.
  vi.stubGlobal('GroupUid', { 1: [20], 2: [31, 0] });
  fakeKivra({
    NewStore: { getData: (key: keyof Slices) => slices[key] ?? {}, addStateLister: vi.fn() },
    DataMgr: new data_mgr(),
  });
});

// Level 25 gives 100 + 24 × 10 = 340 attack, and the thresholds 10 and 20 add 2% and 3%, while 30
// is not reached. Rank 2 adds 2 × 5 and five stars 5%, hence 110 × 1.05. Study 12 has passed 5 and
// 10, yet only the 20% of the last one counts, not 30%.
it.each<[what: string, more: Partial<Hero>, extra: string | undefined, hp: number, attack: number]>([
  ['a new hero', {}, undefined, 1000, 100],
  ['levels, with all bonuses that they reach', { lv: 25 }, '', 1000, 340 * 1.05],
  ['stars', { star: 5, rank: 2 }, undefined, 1000, 110 * 1.05],
  ['studies, with the last bonus only', { study: 12 }, undefined, 1200, 100],
  ['the bonus of a place', { star: 5 }, '1:1000|2:500', 1100, 105 * 1.05],
])('reckons the attributes of %s', (_what, more, extra, hp, attack) => {
  const values = cards().getCardAttr(hero(1, 2, more) as unknown as Hero, extra);
  // Attribute 7 appears in the study bonuses only, and a share of something the hero lacks must
  // not create it.
  expect(Object.keys(values)).toEqual(['1', '2']);
  // The values are not rounded, so products of shares can be off by a tiny fraction.
  expect(values[1]).toBeCloseTo(hp);
  expect(values[2]).toBeCloseTo(attack);
});

// Heroes 31, 42, 21 and 91 are the unplaced ones. For the team, cards 1, 2 and 9 are taken, which
// leaves 42 and 31. For the country war, uids 20 and 31 rule out cards 2 and 3, and with card 2
// also hero 21, though he himself is free. For the camp, uid 41 rules out card 4 and so hero 42.
// The weapon's link adds 10% to attribute 1 for card 2 at position 2, 500 becoming 550, but
// nothing for card 1 at position 1.
it.each<[ask: () => unknown, answer: unknown]>([
  [() => cards().getMyHeroCardData()?.uid, 10],
  [() => [1, 2].map(job => cards().isAllCardTypeTrue(job)), [false, true]],
  [() => uids(cards().getNoUpCard()), [42, 31]],
  [() => uids(cards().getCardByQuality(5)), [21, 42]],
  [() => uids(cards().getCardByQuality(5, true)), [21]],
  [() => uids(cards().getNoFightCard()), [42, 91]],
  [() => uids(cards().getCampNoUpCard()), [21, 31, 91]],
  [() => [21, 77].map(uid => cards().getCardHpByUid(uid)), [1000, 0]],
  [() => cards().getExtraAttr(2, 'lvextra', 10), { str: expect.stringContaining('+3.00%'), temp: 20, index: 2 }],
  [() => cards().getExtraAttr(2, 'lvextra', 30), { str: expect.stringContaining('+2.00%'), temp: 30, index: 3 }],
  [
    () =>
      cards().getAttrByPos(
        [
          [1, 5],
          [2, 6],
        ],
        ['2'],
      ),
    [{ attrName: 2, value: 6, isPer: undefined }],
  ],
  [
    () =>
      cards()
        .getEquipAllAttr({ id: 1, streng: 0, refine: 12, pour: 2, lithosList: [{ type: 1, level: 2 }] })
        .map(({ type, value }) => [type, value]),
    [
      [2, 62],
      [1, 1100],
      [5, 6],
      [7, 30],
    ],
  ],
  [() => cards().getEquipAllAttr({ id: 9 }), []],
  [
    () => cards().getNowAndNextErnamentsData({ id: 1, lv: 3 }, 0).nowData,
    [
      [2, 120, 0],
      [1, 55, 0],
      [3, 9, 1],
    ],
  ],
  [() => cards().getErnamentScore({ id: 1, lv: 3 }), 125],
  [() => [2, 1].map(attribute => cards().getSkilBagData({ id: 1, lv: 2 }, attribute)), [9, undefined]],
  [
    () => cards().getAttrWepon({ id: 1, cardPos: 2, rank: 3, lv: 4, refine: 2 }, 0),
    [
      [2, 132],
      [1, 550],
    ],
  ],
  [() => cards().getAttrWepon({ id: 1, cardPos: 1 }, 0)[1], [1, 500]],
  [() => [1, 2, 3].map(position => uids(cards().getHorseData(position))), [[], [5], []]],
  [() => uids(cards().getHorseData(3, [{ cardPos: 3, equipPos: [{ uid: 8 } as never] }])), [8]],
])('%s', (ask, answer) => {
  // `ask` runs only here because `kivra` is faked before each test, after the table of cases is
  // built.
  expect(ask()).toEqual(answer);
});

it('joins the groups of another player by position', () => {
  const group = (cardPos: number, ...uids: number[]) => ({ cardPos, equipPos: uids.map(uid => ({ uid })) });
  // Position 1 comes twice, and its pieces must end up in one group, in order of arrival. The
  // group without `equipPos` must add nothing to position 2 and not fail.
  const Equip = [group(1, 5), group(2, 6), { cardPos: 2 }, group(1, 7)];
  cards().setOtherData({ Equip } as unknown as OtherPeople.MsgOtherPeopleDataRsp);
  // A kind of gear that the message leaves out becomes an empty list.
  expect(OtherData).toMatchObject({ equip: [group(1, 5, 7), group(2, 6)], soul: [] });
});
