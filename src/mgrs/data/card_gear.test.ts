/*
 * Checks what the `Card` data class tells about worn gear: sets, talents, links between weapons
 * and heroes, and sums of attributes. Tables and slices are fixed, and the answers depend on who
 * stands at which position and what is worn there. The global `OtherData` can take the place of
 * the player's own gear, so it is emptied before each test.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import '../../global';
import { data_mgr } from './data_mgr';

/**
 * ZHANG_FEI has no card row; he fills position 2 as a wearer to whom the halberd is not linked.
 */
const [LU_BU, GUAN_YU, ZHANG_FEI] = [1, 2, 3];
const [SWORD, HELMET, HALBERD] = [10, 11, 20];

const TABLES: Record<string, object> = {
  card: { [LU_BU]: { name: '吕布' }, [GUAN_YU]: { name: '关羽' } },
  color: { 1: { color: '1', bright: '#green' }, 5: { color: '5', bright: '#red' } },
  i18n: { 1001693: { value: '无' }, 1002209: { value: '未激活' }, 1002261: { value: '已激活' } },
  equipment: {
    [SWORD]: {
      suit: 5,
      suitattr: [
        [2, 1, 100, 1],
        [2, 7, 100, 1],
        [4, 2, 100, 1],
      ],
      refinelvattr: [
        [10, 7, 50],
        [20, 7, 90],
      ],
    },
    [HELMET]: { suit: 5 },
    12: { suit: 6 },
  },
  weapon: {
    [HALBERD]: {
      linkcard: [LU_BU, GUAN_YU],
      linkattr: [[2, 500, 1]],
      talent: [
        [1, 2, 100, 1],
        [3, 2, 300, 1],
        [5, 2, 500, 1],
      ],
    },
    21: {},
  },
  weaponraise: { 7: { allattr: [[2, 70, 0]] } },
};

/**
 * `cardPos` is the text '1' here while the questions pass the number 1, so the two must match
 * regardless of type. Piece 12 belongs to another set.
 */
const slices: Record<string, object> = {
  groupData: { list: [LU_BU, ZHANG_FEI].map((id, place) => ({ id, pos: place + 1 })) },
  equipData: { list: [{ cardPos: '1', equipPos: [SWORD, HELMET, 12].map(id => ({ id })) }] },
};

const cards = () => kivra.DataMgr.getDataInst('Card');

beforeEach(() => {
  vi.stubGlobal('OtherData', {});
  fakeTables(TABLES);
  fakeKivra({ NewStore: { getData: (key: string) => slices[key] ?? {} }, DataMgr: new data_mgr() });
});

it('counts the pieces of a set that its wearer has, and shows what each number of them brings', () => {
  const { count, list } = cards().getSuitAttr({ id: SWORD, cardPos: 1 });
  // Sword and helmet share set 5, which makes two. The bonuses are grouped by the pieces they
  // need: two entries for 2 pieces, one for 4.
  expect([count, list.map(group => group.length)]).toEqual([2, [2, 1]]);
  expect(cards().getSuitAttr({ id: SWORD }).count).toBe(3);
  // Gear in `OtherData` now goes before the player's own, and there only the sword is worn at
  // position 1.
  vi.stubGlobal('OtherData', { equip: [{ cardPos: 1, equipPos: [{ id: SWORD }] }] });
  expect(cards().getSuitAttr({ id: SWORD, cardPos: 1 }).count).toBe(1);
});

// The talents need ranks 1, 3 and 5. Rank 3 has the second one, 300, and looks on to 5; at rank 5
// nothing follows, so the last stays the answer and `enough` turns true.
it.each([
  [0, { index: 0, level: 1, enough: false, nowData: undefined }],
  [3, { index: 2, level: 5, enough: false, nowData: [2, 300, 1] }],
  [5, { index: 2, level: 5, enough: true, nowData: [2, 500, 1] }],
])('at rank %i a weapon tells its next talent, and has the last', (rank, talent) => {
  expect(cards().getMountTalentStr({ id: HALBERD, rank }, true)).toMatchObject(talent);
});

it('names the heroes whom a weapon was made for, the one who has it in green', () => {
  // LU_BU stands at position 1 and is linked, so his name and the note are green; GUAN_YU is
  // linked too but does not wear it.
  expect(cards().getMountFetter({ id: HALBERD, cardPos: 1 }, true)).toBe(
    '<color=#green>吕布 </color><color=#red>关羽 </color><color=#green>(已激活)</color>',
  );
  expect(cards().getMountFetter({ id: HALBERD, cardPos: 2 }, true, 1)).not.toContain('green');
  // Weapon 21 has no link at all and gets the word for none.
  expect(cards().getMountFetterAdd({ id: 21 }, true)).toBe('<color=#7993a3>(无)</color>');
});

// Refine 12 has reached 10 but not 20. In the sum of like attributes, 5 and 6 become 11, while the
// share of 100 stays an entry of its own: flat values and shares are not added together.
it.each<[ask: () => unknown, answer: unknown]>([
  [
    () =>
      cards()
        .getRefineAdd({ id: SWORD, refine: 12 })
        .map(({ enough }) => enough),
    [true, false],
  ],
  [() => cards().getSublimationAttr({ id: HALBERD, attr: [6] }, true), [[2, 70, 0]]],
  [
    () =>
      cards()._getSameList([
        [1, 5, 0],
        [1, 100, 1],
        [1, 6, 0],
      ]),
    [
      [1, 11, 0],
      [1, 100, 1],
    ],
  ],
])('%s', (ask, answer) => {
  expect(ask()).toEqual(answer);
});
