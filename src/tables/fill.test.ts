import { expect, it } from 'vitest';
import { fakeTables } from '../../test/fake_tables';
import { MoneyId, MoneyTypeName } from '../global/currency';
import { BaseUiData, TaskViewNum } from '../global/views';
import { fillGlobalTables } from './fill';

it('replaces views whole, names currencies and adds to tab layouts', () => {
  const tables: Record<string, object> = {
    view: { 39: { viewName: 'city_tea_pop' } },
    currency: { 30: { name: 'jade' } },
    baseuidata: { 1: { ui: 'legion_sys', titleName: 'x' }, 2: { ui: 'new_sys', list: [] } },
  };
  fakeTables(tables);
  fillGlobalTables();

  expect(TaskViewNum[39]).toEqual({ viewName: 'city_tea_pop' });
  expect(TaskViewNum[40].viewName).toBe('common_uibase_sys');
  expect([MoneyTypeName[30], MoneyId.jade, MoneyId.yb, MoneyId.gold]).toEqual(['jade', 30, 1, 1]);
  expect(BaseUiData.legion_sys).toMatchObject({ floorTop: true, titleName: 'x', list: [{}, {}] });
  expect(BaseUiData.new_sys.list).toEqual([]);
});
