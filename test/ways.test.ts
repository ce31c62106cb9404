import { beforeAll, expect, it, vi } from 'vitest';
import { BATTLE, BUTTON } from '../content/names';
import { type Node, scene, type TouchEvent } from '../src/engine';
import { TaskViewNum } from '../src/global/views';
import { openFunction, viewOf } from '../src/helpers/ways/functions';
import { pass, signIn, startClient, until } from './client';
import { functions, makeVeteran } from './veteran';
import { useWorld } from './world';

const PLAYER = '周泰';
const A_MOMENT = 0.3;
const stage = useWorld({ testers: [PLAYER] });

beforeAll(async () => {
  await makeVeteran(stage.world, PLAYER);
  Object.assign(globalThis, { CloseAgreement: true });
  await startClient(stage.world);
  kivra.LoginMgr.account = PLAYER;
  await signIn();
  await until(() => FirstLoadEnd);
}, 30_000);

function textsIn(node: Node): string[] {
  if (!node.active) return [];
  const { string } = (node.getComponent('Label') ?? node.getComponent('RichText') ?? {}) as { string?: string };
  return [...(string ? [string] : []), ...node.children.flatMap(textsIn)];
}

/** Waits until the view of a function stands before all others, if there is one yet. */
async function reached(btnId: number): Promise<void> {
  const { ViewMgr } = kivra;
  const { viewName = '' } = TaskViewNum[viewOf(btnId) ?? 0] ?? {};
  await pass(A_MOMENT);
  await until(() => !SHOWLOADCIRCLE && ViewMgr.isUIShow<string>(viewName) && !ViewMgr.checkTopUI([viewName]));
}

it.each(functions)('leads to $name in front of all else', async ({ id }) => {
  const error = vi.spyOn(console, 'error');
  openFunction(id);
  await reached(id);
  expect(textsIn(scene).filter(text => /undefined|NaN/.test(text))).toEqual([]);
  expect(error).not.toHaveBeenCalled();
  error.mockRestore();
});

it.each(['heroes', 'equipment', 'recruitment', 'mounts'] as const)('leads from a defeat to the %s', async way => {
  kivra.ViewMgr.closeAllUI();
  globalThis.BattleType = BATTLE.ladder;
  kivra.ViewMgr.showUI('result_lose_sys');
  await until(() => kivra.ViewMgr.getUIJsByName('result_lose_sys'));
  kivra.ViewMgr.getUIJsByName('result_lose_sys')!.didClickWay({} as TouchEvent, BUTTON[way]);
  await reached(BUTTON[way]);
});

it('leads back from a dungeon to the list of them all', async () => {
  openFunction(BUTTON.dungeons);
  await reached(BUTTON.dungeons);
  openFunction(BUTTON.dailyDungeons);
  await reached(BUTTON.dailyDungeons);
  kivra.ViewMgr.closeUI('daily_copy_sys');
  await until(() => !kivra.ViewMgr.checkTopUI(['copy_list_sys']));
});
