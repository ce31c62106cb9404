/*
 * Checks what an error message sets off: it is kept in the slice, its text appears as a red tip,
 * and error 7 also leads back to the login screen. The fakes write tips, reconnects and dialogs
 * into one list, so their order is tested too.
 */
import { beforeEach, expect, it } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import '../../global';
import { useTables } from '../../tables/config';
import { System } from './System';

const steps: unknown[] = [];
const texts = { 1: '"还差${str0}银两"', 2: '只有"一半"', 7: '"已在别处登录"' };

beforeEach(() => {
  // Emptied in place, since the fakes hold on to this very array.
  steps.length = 0;
  // Reconnect notes the flag as it stands at the call, which proves that IsOtherLogin is set
  // before.
  fakeKivra({
    Game: { reconnect: () => steps.push(['reconnect', IsOtherLogin]) },
    ViewMgr: {
      showTips: (text: string) => steps.push(text),
      showWith: (name: string, setUp: (view: object) => void, z: number) =>
        setUp({ setData: (data: object) => steps.push([name, z, data]) }),
    },
  });
  useTables({
    text: () => JSON.stringify(Object.fromEntries(Object.entries(texts).map(([id, content]) => [id, { content }]))),
  });
});

it.each([
  [1, ['5'], '还差5银两'],
  [1, ['<img src="x"/>'], '还差&lt;img src=&quot;x&quot;/&gt;银两'],
  [2, undefined, '只有"一半"'],
  [404, undefined, '错误码: 404'],
])('shows error %i as a red tip', (errorId, args, text) => {
  expect(System.MsgError!({} as never, { errorId, args } as never, 'errorInfo')).toEqual({ errorId, args });
  expect(steps).toEqual([`<color = red>${text}</color>`]);
});

it('leads back to the login screen when the account has signed in elsewhere', () => {
  System.MsgError!({} as never, { errorId: 7 }, 'errorInfo');
  // The first step is the tip with the error's text.
  expect(steps.slice(1)).toEqual([
    ['reconnect', true],
    ['login_reconnect_pop', 999, { type: 3 }],
  ]);
});
