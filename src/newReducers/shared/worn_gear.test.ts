/*
 * Checks how pieces of gear move between the groups of heroes, with Equip for gear in numbered
 * slots and Mount for a single piece a hero. Each row sends one piece to a list of groups and
 * compares all groups afterwards.
 */
import { expect, it } from 'vitest';
import type { Common } from '../../../content/made/messages';
import { Equip } from '../heroes/Equip';
import { Mount } from '../heroes/Mount';

type Piece = Partial<Common.Item>;

const old: Piece = { uid: 1, cardPos: 2, equipIndex: 1 };
const worn = [{ cardPos: 2, equipPos: [old] }];

// Replacing needs the same hero and slot; taking off needs a cardPos of 0 and a known uid. Piece 1
// sent with hero 3 matches nothing in the group of hero 2, so it opens a group and stays in the
// old one.
it.each<[what: string, before: object[] | undefined, piece: Piece, after: object[]]>([
  ['opens a group', undefined, old, worn],
  [
    'replaces what is in the slot',
    worn,
    { uid: 2, cardPos: 2, equipIndex: 1 },
    [{ cardPos: 2, equipPos: [{ uid: 2, cardPos: 2, equipIndex: 1 }] }],
  ],
  [
    'fills another slot',
    worn,
    { uid: 2, cardPos: 2, equipIndex: 3 },
    [{ cardPos: 2, equipPos: [old, { uid: 2, cardPos: 2, equipIndex: 3 }] }],
  ],
  ['leaves an empty group', worn, { uid: 1, cardPos: 0 }, [{ cardPos: 2, equipPos: [] }]],
  [
    'stays with its old hero, too',
    worn,
    { uid: 1, cardPos: 3, equipIndex: 1 },
    [...worn, { cardPos: 3, equipPos: [{ uid: 1, cardPos: 3, equipIndex: 1 }] }],
  ],
  [
    'keeps an unknown piece apart',
    worn,
    { uid: 9, cardPos: 0 },
    [...worn, { cardPos: 0, equipPos: [{ uid: 9, cardPos: 0 }] }],
  ],
])('a piece that changes %s', (_what, list, piece, after) => {
  // The reducer changes groups in place, and the rows share theirs, so each works on a copy.
  const slice = structuredClone({ list });
  expect(Equip.MsgEquipBagUpdate!(slice as never, { list: [piece] } as never, 'equipData')).toEqual({ list: after });
});

it('has one mount a hero, and replaces all groups when told the whole', () => {
  const slice = { list: [{ cardPos: 4, equipPos: [{ uid: 1, cardPos: 4, equipIndex: 1 }] }], other: 1 };
  const next = { uid: 2, cardPos: 4 };
  Mount.MsgMountBagUpdate!(slice as never, { list: [next] } as never, 'horseData');
  // The new mount names no slot and still replaces the old one.
  expect(slice.list).toEqual([{ cardPos: 4, equipPos: [next] }]);
  const whole = { list: [] };
  // The list is replaced even by an empty one; other fields stay.
  expect(Mount.MsgMountInfoRsp!(slice as never, whole as never, 'horseData')).toEqual({ list: [], other: 1 });
});
