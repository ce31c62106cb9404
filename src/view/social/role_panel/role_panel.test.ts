/*
 * Opens the panel on a test stage and checks its tabs, what it shows of another player and how it
 * answers messages. `slices` plays the store's contents, and `listeners` collects what the panel
 * subscribes, so that a test can fire a message by hand. Both are rebuilt before each test; the
 * globals `ShareView` and `OtherData` are not.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { GEAR } from '../../../../content/names';
import { openContent } from '../../../../test/content';
import { fakeKivra } from '../../../../test/fake_kivra';
import { onStage } from '../../../../test/stage';
import { addFrame, engine, frameByName } from '../../../engine';
import { entity_static_player } from '../../../entities/entity_static_player';
import { pieceOf } from '../../dev/kit/things';
import '../../../global';
import { data_mgr } from '../../../mgrs/data/data_mgr';
import { sampleTeam } from '../../heroes/team/sample_team';
import type { role_detail_sys } from './role_detail_sys';
import panel from './role_detail_sys.prefab';
import type { OtherRole } from './shown_role';

/**
 * Tabs count from 1, one more than their index in `ROLE_TABS`: souls lie at index 5, so their tab
 * is 6.
 */
const [SOULS, LINEUP, TROOPS] = [6, 7, 10];
const [own] = sampleTeam.MsgUpdateCardDataRsp!.list!;

let listeners: [string, (message?: object) => void][];
let slices: Record<string, object>;

beforeAll(() => {
  openContent();
  addFrame('scene/meadow-spring', frameByName('panel-silk')!);
});

beforeEach(() => {
  vi.spyOn(entity_static_player.prototype, 'setRoleImage').mockReturnValue();
  listeners = [];
  slices = {
    roleInfo: { roleData: { name: '子龙', lv: 98 } },
    groupData: { list: [own] },
    CorpsData: { corpsLv: 7 },
  };
  fakeKivra({
    DataMgr: new data_mgr(),
    NewStore: {
      // A key without a slice gives an empty object, so reading a field of it yields undefined
      // instead of throwing.
      getData: (key: string) => slices[key] ?? {},
      addStateLister: (call: () => void, name: string) => listeners.push([name, call]),
      removeStateLister: () => {},
    },
  });
});

/** With three stars: the fourth slot waits for more. */
const other = {
  name: '孟起',
  group: [{ ...own, star: 3 }],
  Soul: [1, 4].map(slot => ({ cardPos: 1, equipPos: [pieceOf(slot, GEAR.tigerSoul, 1, slot)] })),
} as Partial<OtherRole> as OtherRole;

const open = (data: { other?: OtherRole } = {}) => onStage(panel, data);

/**
 * Counts from 1 like the tabs; 0 would mean that no cover is active.
 */
const chosen = ({ covers }: role_detail_sys) => covers.findIndex(({ active }) => active) + 1;
/**
 * Gives one entry for each active child after the first, so the length of the result is the number
 * of rows shown.
 */
const values = ({ gains }: role_detail_sys) =>
  gains.ndLine.parent!.children.slice(1).flatMap(({ active, children }) => (active ? children.length : []));

it('rests for half a second after it opened and after each tab', () => {
  const view = open();
  // This click comes before the half second is over and is dropped, so tab 1 stays. Below, the
  // souls are accepted after the step, and the line-up right behind them is dropped again.
  view.didClickEquip(null, SOULS);
  expect(chosen(view)).toBe(1);
  engine.step(0.5);
  view.didClickEquip(null, SOULS);
  view.didClickEquip(null, LINEUP);
  expect(chosen(view)).toBe(SOULS);
});

it('begins with a line-up that was shared, once', () => {
  globalThis.ShareView = true;
  // The first panel uses up `ShareView`, so the order matters: it opens on tab 7, the second on
  // tab 1.
  expect([chosen(open()), chosen(open())]).toEqual([LINEUP, 1]);
});

it('shows of another player only what counts for them', () => {
  const view = open({ other });
  const { lbRoleName, ndName, ndDress, lbName } = view;
  expect([lbRoleName.string, ndName.active, ndDress.active]).toEqual(['孟起', false, false]);
  expect(lbName.string).toBe('【孟起】+7');
  engine.step(0.5);
  view.didClickEquip(null, SOULS);
  // Three stars open slots 1 to 3. The soul in slot 4 is worn, but it is left out of the sum
  // below.
  expect(view.worn.souls.map(({ slot }) => slot.ndLock.active)).toEqual([false, false, false, true, true, true]);
  expect(values(view)).toHaveLength(1);
  engine.step(0.5);
  view.didClickEquip(null, TROOPS);
  // `other` has no `Corps`, so the troops count as level 1.
  expect(lbName.string).toContain('1级');
});

it('tells where the player stands, and follows who takes another name', () => {
  slices.RaceInfo = { rank: 52 };
  const view = open();
  expect(view.lbArena.string).toContain('52');
  slices.roleInfo = { roleData: { name: '赵云' } };
  // The fake store tells nobody that a slice changed, so the listener has to be called here.
  listeners.find(([name]) => name === 'MsgRoleAttrUpdate')![1]();
  engine.step(0.1);
  expect([view.lbRoleName.string, view.lbName.string]).toEqual(['赵云', '【赵云】+7']);
});

it('is the own panel once the wardrobe has closed', () => {
  const view = open({ other });
  // Turning into the own panel must not subscribe a second time, hence the comparison with this
  // count.
  const count = listeners.length;
  expect(OtherData.soul).toHaveLength(1);
  listeners.find(([name]) => name === 'UpDataExterior')![1]();
  expect([view.lbRoleName.string, listeners.length, OtherData]).toEqual(['子龙', count, {}]);
});

it('forgets what the other player wears when it closes', () => {
  const view = open({ other });
  view.node.destroy();
  engine.step(0.1);
  // `OtherData` is global, so what stayed in it would outlive the panel.
  expect(OtherData).toEqual({});
});
