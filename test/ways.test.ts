import { beforeAll, expect, it, vi } from 'vitest';
import { BATTLE, BUTTON } from '../content/names';
import { type Node, scene, type TouchEvent } from '../src/engine';
import { TaskViewNum } from '../src/global/views';
import { FESTIVALS } from '../src/helpers/ways/festivals';
import { openFunction, viewOf } from '../src/helpers/ways/functions';
import { functions } from '../tools/functions';
import { pass, signIn, startClient, until } from './client';
import { makeElder } from './veteran';
import { useWorld } from './world';

/** As long as a name can be. */
const PLAYER = '常山赵子龙将军';
const A_MOMENT = 0.3;
/** A high phone, and a wide window. */
const SHAPES = [
  [548, 1280],
  [960, 1280],
] as const;
const WELFARE = 2;

const stage = useWorld({ testers: [PLAYER] });
/** One festival runs at a time, and they differ in their looks alone. */
const otherFestivals = FESTIVALS.slice(1).flatMap(id => [id, ...(functions[id].buttonid ?? [])]);
const doors = Object.values(functions).filter(
  ({ id, type, posType }) => (type || posType === WELFARE) && !otherFestivals.includes(id),
);

beforeAll(async () => {
  await makeElder(stage.world, PLAYER);
  Object.assign(globalThis, { CloseAgreement: true });
  await startClient(stage.world);
  kivra.LoginMgr.account = PLAYER;
  await signIn();
  await until(() => FirstLoadEnd);
});

function textsIn(node: Node): string[] {
  if (!node.active) return [];
  const { string } = (node.getComponent('Label') ?? node.getComponent('RichText') ?? {}) as { string?: string };
  return [...(string ? [string] : []), ...node.children.flatMap(textsIn)];
}

/** Waits until the view of a function stands before all others. */
async function reached(btnId: number): Promise<void> {
  const { ViewMgr } = kivra;
  const { viewName = '' } = TaskViewNum[viewOf(btnId) ?? 0] ?? {};
  await pass(A_MOMENT);
  await until(() => !SHOWLOADCIRCLE && ViewMgr.isUIShow<string>(viewName) && !ViewMgr.checkTopUI([viewName]));
}

it.each(doors)('leads to $id $name in front of all else', async ({ id }) => {
  const error = vi.spyOn(console, 'error');
  openFunction(id);
  for (const [width, height] of SHAPES) {
    scene.setSize(width, height);
    await reached(id);
    expect(textsIn(scene).filter(text => /undefined|NaN|\$\{/.test(text))).toEqual([]);
  }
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
