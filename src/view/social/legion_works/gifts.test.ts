/*
 * Drives two rows of the donation page against faked globals, tables and services, to pin down
 * when a click asks first and when it sends at once. The rows come from the real prefab, the clock
 * is a variable that the test moves forward, and the calls are counted as pairs of questions and
 * requests.
 */
import { expect, it, vi } from 'vitest';
import { CURRENCY } from '../../../../content/names';
import { DAY } from '../../../../content/rules/time';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { openKit } from '../../../core/pictures/kit';
import { legion_build_unit } from './legion_build_unit';
import row from './legion_build_unit.prefab';

it('asks about each gift, or until tomorrow about no other of its kind', () => {
  let now = 20 * DAY;
  const request = vi.fn();
  const showAlert = vi.fn();
  const kept: Record<string, string> = {};
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => kept[key] ?? null,
    setItem: (key: string, value: string) => Object.assign(kept, { [key]: value }),
  });
  vi.stubGlobal('RES_SERVER', '');
  vi.stubGlobal('RoleId', 7);
  vi.stubGlobal('Proto_MAP', { Alliance: { MsgContributeReq: 'give' } });
  openKit();
  // The price of 5 is within the 100 that getItemCount reports and no gift is made yet, so neither
  // check ahead of the question stops a click.
  const consume = JSON.stringify([{ type: 'currency', value: `${CURRENCY.coin}:5` }]);
  fakeTables({
    alliancedonation: [1, 2].map(type => ({ type, count: 1, consume })),
    i18n: {},
    item: {},
    configvalue: {},
  });
  fakeKivra({
    Net: { request },
    ViewMgr: { showAlert },
    TimeMgr: { getServTimes: () => now },
    DataMgr: { getDataInst: () => ({ getRoleData: () => ({ contricount: 0 }), getItemCount: () => 100 }) },
  });
  const [coins, gold] = [1, 2].map(type => {
    const way = row.instantiate().getComponent(legion_build_unit)!;
    way.initData(0, { type });
    return way;
  });

  coins.didClickGive();
  showAlert.mock.lastCall?.[0].sureCallback();
  coins.didClickGive();
  expect([showAlert, request].map(({ mock }) => mock.calls.length)).toEqual([2, 1]);
  showAlert.mock.lastCall?.[0].togCallback();
  showAlert.mock.lastCall?.[0].sureCallback();
  coins.didClickGive();
  // The toggle counted from the confirmation on: that gift and the next click both sent, without a
  // third question.
  expect([showAlert, request].map(({ mock }) => mock.calls.length)).toEqual([2, 3]);
  gold.didClickGive();
  now += DAY;
  coins.didClickGive();
  // Gold asks although coins are quiet, and coins ask again a day later.
  expect([showAlert, request].map(({ mock }) => mock.calls.length)).toEqual([4, 3]);
});
