/*
 * Plays the line-up view on a stage with real touches and checks what it asks of the server. The
 * server is faked: requests and tips are collected in one list, and each test sends the answers
 * itself through tell(). The stored data does not change by a request, so a view that redraws from
 * the store returns to its starting state. Places are counted from 1 here, as in the messages.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { onStage } from '../../../../test/stage';
import '../../../global';
import { openKit } from '../../../core/pictures/kit';
import { engine, input, type Node, type Point, scene } from '../../../engine';
import { NewStore } from '../../../newStore';
import type { main_embattle_sys } from './main_embattle_sys';
import prefab from './main_embattle_sys.prefab';
import { PLACES } from './places';

const BESIDE = { x: 0, y: 320 };
const [TOO_OFTEN, SHARED] = [1001445, 1001468];

let view: main_embattle_sys;
let slices: Record<string, object>;
/** What was asked for, and what the player was told. */
let seen: unknown[];

beforeEach(() => {
  seen = [];
  // Heroes stand on places 1, 2 and 4. Flag 1 stands on place 5, and flag 2 nowhere, so it is the
  // only one in the list.
  slices = {
    fightGroupData: { list: [1, 2, 4].map(pos => ({ pos, uid: pos })) },
    FlagData: { list: [1, 2].map(id => ({ id, groupPos: id === 1 ? 5 : 0 })) },
  };
  vi.stubGlobal('Proto_MAP', { Card: {}, Flag: {} });
  vi.stubGlobal('RES_SERVER', '');
  vi.stubGlobal('WinSize', { width: 720, height: 1280 });
  scene.setSize(720, 1280);
  for (const way of ['error', 'log'] as const) vi.spyOn(console, way).mockReturnValue();
  openKit();
  fakeTables({
    i18n: { [TOO_OFTEN]: { value: '太频繁' }, [SHARED]: { value: '已分享' } },
    configvalue: { 10154: { content: '40' } },
    card: { 7: { name: '吕布', type: 1, model: 7 } },
    image: { 7: { head: 'lvbu' } },
  });
  const store = new NewStore();
  store.getData = ((key: string) => slices[key] ?? {}) as typeof store.getData;
  const data = {
    getCardByUid: (pos: number) => ({ id: 7, pos }),
    getRoleData: () => ({ name: '子龙' }),
    getButtonOpenOrClose: () => true,
  };
  fakeKivra({
    NewStore: store,
    DataMgr: { getDataInst: () => data },
    Net: { request: (_request: object, fields: object) => seen.push(fields) },
    ViewMgr: { hideMain: () => {}, showMain: () => {}, showTips: (text: string) => seen.push(text) },
  });
  view = onStage(prefab);
});

const tell = (name: string, message?: object) => kivra.NewStore.dispatchEvent(name, message);

/** Heroes by the places on which they stand. */
function standing(): Record<number, string> {
  // A second is longer than the walk of 0.15 seconds, so everyone has arrived.
  engine.step(1);
  // The badges of the flags lie in the same layer and have to be left out.
  const heroes = view.ndHeroes.children.filter(node => node.name === 'main_embattle_unit');
  const placeOf = ({ x, y }: Node) => PLACES.findIndex(place => place.x === x && place.y === y) + 1;
  // Letters follow the order in which heroes were added, not their places: a, b and c began on 1,
  // 2 and 4. A hero between places would appear under 0.
  return Object.fromEntries(heroes.map((node, i) => [placeOf(node), 'abc'[i]]));
}

const at = (place: number) => PLACES[place - 1];

/** A finger on the field, from a point to another one. */
function drag(from: Point, to: Point, end: 'touch-end' | 'touch-cancel' = 'touch-end'): void {
  const [start, goal] = [from, to].map(point => view.ndContent.toWorld(point));
  input.post('touch-start', 1, start);
  // Passing the same point twice leaves out the move, which makes the drag a tap.
  if (from !== to) input.post('touch-move', 1, goal);
  input.post(end, 1, goal);
  engine.step(0);
}

it.each([
  ['an empty place', 6, { pos: 1, tarPos: 6 }, { 6: 'a', 2: 'b', 4: 'c' }],
  ['another hero', 4, { pos: 1, tarPos: 4 }, { 4: 'a', 2: 'b', 1: 'c' }],
])('a hero goes to %s once the server agrees, by a drag or two taps', (_, place, request, expected) => {
  drag(at(1), at(place));
  // Besides sending the hero back, the error frees the view for another move; without it the two
  // taps would send no second request.
  tell('MsgError');
  expect(standing()).toEqual({ 1: 'a', 2: 'b', 4: 'c' });
  drag(at(1), at(1));
  drag(at(place), at(place));
  expect(seen).toEqual([request, request]);
  tell('MsgChangeFightPosRsp', request);
  expect(standing()).toEqual(expected);
});

it('a hero who is dropped beside the places goes back, and so does one whose touch is taken away', () => {
  // BESIDE is at height 320, above the upper places, which end at 190 + 115 = 305.
  drag(at(1), BESIDE);
  drag(at(1), at(2), 'touch-cancel');
  // Nobody stands on place 6, so there is nothing to carry.
  drag(at(6), at(1));
  expect([seen, standing()]).toEqual([[], { 1: 'a', 2: 'b', 4: 'c' }]);
});

it('flags are carried off the list, about, and back to it; each once', () => {
  view.didClickFlag();
  engine.step(0);
  const list = view.ndContent.toLocal(view.flags.vwLeftSkill.node.toWorld({ x: 0, y: 290 }));
  // The open board moves the front row by its own 30 and the back row by the 40 from the faked
  // table.
  const shifted = (place: number) => ({ x: at(place).x + (place > 3 ? 40 : 30), y: at(place).y });
  const belowFlags = { ...list, y: list.y - 500 };
  for (const [from, to] of [
    [list, shifted(2)],
    [belowFlags, shifted(3)],
    [shifted(5), shifted(6)],
    [shifted(5), BESIDE],
    [shifted(5), list],
  ]) {
    drag(from, to);
    // Draws the board from the unchanged store, which is why flag 1 can start from place 5 three
    // times.
    tell('MsgFlagInfoRsp');
  }
  // Five drags give three requests: one began below the only row of the list, and another ended
  // beside the places.
  expect(seen).toEqual([
    { id: 2, groupPos: 2 },
    { id: 1, groupPos: 6 },
    { id: 1, groupPos: 0 },
  ]);
});

it('heroes stay below their flags whatever is refused, and can be carried again afterwards', () => {
  const point = view.ndContent.toWorld(at(1));
  input.post('touch-start', 1, point);
  engine.step(0);
  view.didClickFlag();
  // The hero was picked up before the board opened, and the view must still hear the finger let
  // go, or the last drag would fail.
  input.post('touch-end', 1, point);
  engine.step(0);
  tell('MsgError');
  engine.step(1);
  expect(view.ndHeroes.children.some(({ x, y }) => x === at(2).x + 30 && y === at(2).y)).toBe(true);
  view.didClickFlag();
  drag(at(1), at(6));
  expect(seen).toEqual([{ pos: 1, tarPos: 6 }]);
});

it('shares the line-up once in three seconds', () => {
  // Clicks come at 0, 2 and 4 seconds: the first shares, the second is too early, the third shares
  // again.
  for (const pause of [2, 2, 0]) {
    view.didClickShareBtn();
    engine.step(pause);
  }
  expect(seen).toEqual([{ channel: 11 }, '已分享', '太频繁', { channel: 11 }, '已分享']);
});
