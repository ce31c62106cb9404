import { beforeAll, expect, it, vi } from 'vitest';
import { BATTLE, BUTTON } from '../content/names';
import { DAY, SECOND } from '../content/rules/time';
import { proto } from '../server/game/protocol';
import { table } from '../server/world/tables';
import { type Node, scene, type TouchEvent } from '../src/engine';
import { TaskViewNum } from '../src/global/views';
import { FESTIVALS } from '../src/helpers/ways/festivals';
import { openFunction, viewOf } from '../src/helpers/ways/functions';
import { functions } from '../tools/functions';
import { pass, signIn, startClient, until } from './client';
import { enrich, live } from './life';
import { useWorld } from './world';

/** As long as a name can be. */
const PLAYER = '常山赵子龙将军';
/** With wars, festivals and purchases. */
const DAYS = 60;
const FIVE_WEEKS = 35 * DAY * SECOND;
/** Half a minute, or far more on a machine that has other work. */
const LIFETIME_MS = 400_000;
const A_MOMENT = 0.3;
/** A high phone, and a wide window. */
const SHAPES = [
  [548, 1280],
  [960, 1280],
] as const;
const WELFARE = 2;

const stage = useWorld({ testers: [PLAYER], seed: 7 });
/** One festival runs at a time, and they differ in their looks alone. */
const otherFestivals = FESTIVALS.slice(1).flatMap(id => [id, ...(functions[id].buttonid ?? [])]);
/** Adventures come six times in a life. */
const closed = [...otherFestivals, BUTTON.adventures];
const doors = Object.values(functions).filter(
  ({ id, type, posType }) => (type || posType === WELFARE) && !closed.includes(id),
);

/** Things, heroes and gear as they are, how much there is of each currency, and what has written to the role. */
async function belongings() {
  const role = await stage.startRole(PLAYER);
  const { MsgBagDataRsp: things } = await role.ask(proto.Bag.MsgBagDataReq);
  const { MsgRoleDataRsp } = await role.ask(proto.Role.MsgRoleDataReq);
  const senders = (await role.letters()).map(({ titleStr }) => titleStr);
  role.leave();
  return { senders, things, money: MsgRoleDataRsp as object as Record<string, number> };
}
/** When its player left for five weeks, and when he came back. */
let [left, found]: Awaited<ReturnType<typeof belongings>>[] = [];
/** What the world has said of itself meanwhile. */
let faults: unknown[] = [];

beforeAll(async () => {
  const { world } = stage;
  const error = vi.spyOn(console, 'error');
  await live(world, PLAYER, DAYS);
  left = await belongings();
  world.clock.set(world.clock.now() + FIVE_WEEKS);
  found = await belongings();
  await enrich(world, PLAYER);
  faults = [...error.mock.calls];
  error.mockRestore();
  Object.assign(globalThis, { CloseAgreement: true });
  await startClient(world);
  kivra.LoginMgr.account = PLAYER;
  await signIn();
  await until(() => FirstLoadEnd);
}, LIFETIME_MS);

it('has lived through all contests and wars, and nothing failed', () => {
  expect(faults).toEqual([]);
  const daily = ['竞技场每日奖励', '擂台每日奖励', '群雄争霸每日奖励', '无尽试炼每日榜奖励'];
  const prizes = [...daily, '比武大会奖励', '军团战排名奖励', '国战结算'];
  expect(left.senders).toEqual(expect.arrayContaining(prizes));
});

it('costs nothing to stay away for a month', () => {
  expect(found.things).toEqual(left.things);
  const currencies = Object.values(table('currency')).map(({ name = '' }) => name);
  expect(currencies.filter(name => found.money[name] < left.money[name])).toEqual([]);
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
