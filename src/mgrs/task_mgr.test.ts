/*
 * Checks the task manager against a made-up task table and made-up server answers. One test covers
 * which tasks are listed and which can be claimed, the other where the player is led. Navigation
 * is mocked, so the second test sees the calls without opening a view.
 */
import { expect, it, vi } from 'vitest';
import { fakeKivra } from '../../test/fake_kivra';
import { fakeTables } from '../../test/fake_tables';
import { openDesignatedUI, pointAtBottomBar } from '../helpers/ways/navigation';
import { task_mgr } from './task_mgr';

vi.mock('../helpers/ways/navigation');

it('lists the tasks that the server reports and whose turn it is', () => {
  const task = {
    1: { type: 2, exeVal: 5 },
    2: { type: 2, exeVal: 5 },
    3: { type: 2, exeVal: 0 },
    4: { type: 2, showCondefs: 90 },
    5: { type: 2, showCondefs: 91 },
    6: { type: 2 },
    7: { type: 6 },
  };
  fakeTables({ task });
  // Task 1 has 4.9 of 5, which is floored to 4 and falls short. Task 4 has no exeVal, so 1 / 0 is
  // Infinity and counts as reached, while 0 / 0 for task 3 is NaN and does not. Task 5 waits for
  // 91, and task 6 has no progress.
  const slices: Record<string, object> = {
    taskInfo: { list: [4.9, 5, 0, 1, 1].map((value, i) => ({ id: i + 1, value })) },
    taskCompInfo: { taskId: [90] },
  };
  fakeKivra({ NewStore: { getData: (key: string) => slices[key] } });
  const tasks = new task_mgr();
  expect(tasks.getTastByType(2).map(({ id, value, canGet }) => [id, value, canGet])).toEqual([
    ['1', 4.9, false],
    ['2', 5, true],
    ['3', 0, false],
    ['4', 1, true],
  ]);
  expect([tasks.isTaskComplet(90), tasks.isTaskComplet('90'), tasks.isTaskInList(7)]).toEqual([true, false, false]);
});

it('leads to where a task is done', () => {
  fakeTables({ task: { 1: { goto: 10, initdata: '{"chooseNum":2}' }, 2: { goto: 5, buildgoto: 7 }, 3: {} } });
  const callGuideAction = vi.fn();
  fakeKivra({ GuideMgr: { callGuideAction } });
  for (const id of [1, 2, 3]) new task_mgr().goFinishTaskById(id);
  expect(vi.mocked(openDesignatedUI).mock.calls).toEqual([[10, { chooseNum: 2 }]]);
  expect(callGuideAction.mock.calls).toEqual([[7]]);
  expect(pointAtBottomBar).toHaveBeenCalledOnce();
});
