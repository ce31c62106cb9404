import { expect, it } from 'vitest';
import { fakeKivra } from '../../test/fake_kivra';
import { fakeTables } from '../../test/fake_tables';
import { task_mgr } from './task_mgr';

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
