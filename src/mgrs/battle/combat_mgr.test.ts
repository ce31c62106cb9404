import { beforeEach, expect, it, vi } from 'vitest';
import { VIEW } from '../../../content/names';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import '../../global';
import { openDesignatedUI } from '../../helpers/ways/navigation';
import { combat_mgr } from './combat_mgr';
import { useBattles } from './kinds';

vi.mock('../../helpers/ways/navigation');

let log: string[];
let combat: combat_mgr;
let login = 0;

beforeEach(() => {
  log = [];
  fakeTables({ configvalue: { 10146: { content: '-1' } } });
  vi.mocked(openDesignatedUI).mockImplementation(
    (view, data = {}, z = 0) => void log.push(`${view} ${JSON.stringify(data)} at ${z}`),
  );
  fakeKivra({
    Game: {
      thisLogin(call: () => void) {
        const begun = login;
        return () => begun === login && call();
      },
    },
    Net: { request: (id: string) => log.push(id) },
    SceneMgr: {
      getCurScene: () => ({ showMainSceneUI: () => log.push('stage'), recoverBat: () => log.push('march') }),
    },
    ViewMgr: {
      isResetting: false,
      closeUI() {},
      isUIExit: (name: string) => name === 'world_map_sys',
      showUI: (name: string) => log.push(name),
    },
  });
  useBattles({ 2: { back: () => log.push('legion') }, 9: { back: 57 }, 13: { back: 65 } });
  combat = new combat_mgr();
});

it.each([
  [1, ['world_map_sys']],
  [2, ['world_map_sys', 'legion']],
  [9, ['world_map_sys', '57 {} at -1']],
  [13, ['world_map_sys', '65 {} at 0']],
])('goes back from a battle of type %i to where it came from', (type, expected) => {
  globalThis.BattleType = type;
  combat.openBatEndUI();
  expect(log).toEqual(['stage', 'march', ...expected]);
});

it('goes back to the letter that told of a battle, unless the server has refused to show it', () => {
  const { NewStore } = kivra;
  combat.onLoad();
  Object.assign(globalThis, { BattleType: 1, isHistory: true });
  const leave = (isRefused: boolean) => {
    log = [];
    globalThis.BackBattle = true;
    if (isRefused) NewStore.dispatchEvent('MsgError', {});
    combat.openBatEndUI();
    return log.slice(2);
  };
  expect([leave(false), leave(true)]).toEqual([['world_map_sys', `${VIEW.mail} {} at 0`], ['world_map_sys']]);
});

it('then starts the newest battle that came meanwhile, but not that of an earlier login', () => {
  globalThis.BattleType = 1;
  combat.startLater(() => log.push('old'));
  combat.startLater(() => log.push('new'));
  combat.openBatEndUI();
  combat.openBatEndUI();
  expect(log.filter(line => line === 'new' || line === 'old')).toEqual(['new']);
  combat.startLater(() => log.push('earlier'));
  login++;
  combat.openBatEndUI();
  expect(log).not.toContain('earlier');
  log = [];
  Object.assign(kivra.ViewMgr, { isResetting: true });
  combat.openBatEndUI();
  expect(log).toEqual([]);
});

it('frees the stage from a battle that nobody shows', () => {
  const stage = {
    isValid: true,
    isTaken: true,
    _battleInfo: {},
    showMainSceneUI() {},
    recoverBat: () => log.push('march'),
  };
  let open = 'battle_load_sys';
  kivra.SceneMgr.getCurScene = () => stage as never;
  kivra.SkillMgr = { endUnseen: () => log.push('end') } as never;
  kivra.ViewMgr.isUIExit = name => (name === open ? ({} as never) : undefined);
  combat.update();
  open = 'battle_scene_sys';
  combat.update();
  expect(log).toEqual([]);
  open = '';
  combat.update();
  expect(log).toEqual(['end', 'march']);
});
