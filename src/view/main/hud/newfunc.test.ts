import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { Component, engine, Node, scene } from '../../../engine';
import { newfunc } from './newfunc';

const [RECRUIT, HALL, DUNGEON, RANK, NOWHERE] = [1, 2, 3, 4, 5];
const rows = { 1: { buttonid: RANK, reward: 1 }, 2: { type: 1, buttonid: RANK }, 3: {}, 4: { reward: 4 }, 5: {} };

const button = new Node();
button.setPosition(100, -300);

class main_sys extends Component {
  getBtnById(id: number) {
    return id === NOWHERE ? undefined : button;
  }
}

let open: number[];
let log: unknown[];
let waiting: number[];
let gifts: number[];
let hud: Node;
let driver: newfunc;

/** The popup takes its id, is closed, and hands over its icon. */
function closePopup(): Node {
  const icon = new Node('icon');
  driver.showNextFunc(waiting.shift()!, icon, 0.5);
  return icon;
}

/** The role advances, and nothing covers the main screen. */
function advance(...ids: number[]): unknown[] {
  open = ids;
  kivra.NewStore.dispatchEvent('MsgMainPassLvUpdate');
  driver.timeNewFuncChange();
  return log.splice(0);
}

beforeEach(() => {
  open = [RANK];
  log = [];
  gifts = [];
  const showUI = (name: string, _call: null, _z: number, list: number[]) => {
    waiting = list;
    log.push(`${name} ${list[0]}`);
  };
  const note = (text: string) => () => log.push(text);
  fakeKivra({
    DataMgr: { getDataInst: () => ({ getFuncHaveOpen: () => open }) },
    Net: { request: (_name: unknown, { id }: { id: number }) => gifts.push(id) },
    GuideMgr: { pauseGuide: note('pause'), restartGuide: note('restart') },
    ViewMgr: { showUI },
  });
  vi.stubGlobal('Proto_MAP', { OpenFunction: {} });
  fakeTables({ buttonrwd: rows });
  hud = new Node();
  hud.addChild(button);
  hud.addComponent(main_sys);
  driver = hud.addComponent(newfunc);
  scene.addChild(hud);
  return () => {
    hud.removeChild(button);
    hud.destroy();
  };
});

it('presents what has opened one after the other, each icon flying to its button', () => {
  expect(advance(RECRUIT, HALL)).toEqual(['pause', 'main_newfunc_pop 1']);
  const icon = closePopup();
  // more opens while the icon flies
  expect(advance(RECRUIT, HALL, NOWHERE)).toEqual([]);
  engine.step(1.05);
  expect([icon.x, icon.y, icon.scale, icon.parent]).toEqual([100, -300, 0.5, hud]);
  engine.step(0.1);
  expect([icon.isValid, log.splice(0)]).toEqual([false, ['pause', 'main_newbuild_pop 2']]);
  closePopup();
  engine.step(1.2);
  expect(log.splice(0)).toEqual(['pause', 'main_newfunc_pop 5']);
  expect(closePopup().isValid).toBe(false);
  expect(log).toEqual(['restart']);
});

it('asks for the gift of what opened before, which is presented no more', () => {
  expect([gifts, advance(RANK)]).toEqual([[RANK], []]);
});

it('notices one that opens while another closes, and presents none twice', () => {
  expect(advance(DUNGEON)).toEqual(['pause', 'main_newfunc_pop 3']);
  closePopup();
  engine.step(1.2);
  expect(log.splice(0)).toEqual(['restart']);
  expect([advance(RANK), advance(RANK, DUNGEON)]).toEqual([[], []]);
});

it('goes on when a popup cannot be loaded, and leaves no guide paused when the main screen goes', () => {
  advance(RECRUIT, DUNGEON);
  expect(advance(RECRUIT, DUNGEON)).toEqual(['pause', 'main_newfunc_pop 3']);
  hud.destroy();
  engine.step(0);
  expect(log).toEqual(['restart']);
});
