import { beforeAll, expect, it, vi } from 'vitest';
import buttons from '../content/tables/main/buttonsort.json';
import type { ButtonsortRow } from '../content/tables/main/guide.rows';
import { type Node, scene } from '../src/engine';
import { TaskViewNum } from '../src/global/views';
import { openFunction, viewOf } from '../src/helpers/ways/functions';
import { pass, signIn, startClient, until } from './client';
import { useWorld } from './world';

const PLAYER = '周泰';
/** What a free player has reached in a month. */
const MONTH = ['zerorefresh 29', 'setpass 199', 'setrolelv 120', 'additem 1 5000'];
const A_MOMENT = 0.3;
const stage = useWorld({ testers: [PLAYER] });

const functions = Object.values(buttons as unknown as Record<string, ButtonsortRow>).filter(
  ({ openType, activityId }) => openType && !activityId,
);

beforeAll(async () => {
  const role = await stage.startRole(PLAYER);
  for (const line of MONTH) await role.command(line);
  role.leave();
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

it.each(functions)('leads to $name in front of all else', async ({ id }) => {
  const error = vi.spyOn(console, 'error');
  const { ResMgr, ViewMgr } = kivra;
  const { viewName = '' } = TaskViewNum[viewOf(id) ?? 0] ?? {};
  openFunction(id);
  await pass(A_MOMENT);
  if (ResMgr.hasPref(viewName))
    await until(() => !SHOWLOADCIRCLE && ViewMgr.isUIShow<string>(viewName) && !ViewMgr.checkTopUI([viewName]));
  expect(textsIn(scene).filter(text => /undefined|NaN/.test(text))).toEqual([]);
  expect(error).not.toHaveBeenCalled();
  error.mockRestore();
});
