/*
 * Follows the way to a view from a number or an access row to what the player sees. The fake view
 * manager writes messages, closings and openings into one list, so the tests compare order as well
 * as content. Most views are looked up in the real TaskViewNum, which ties these expectations to
 * its entries; number 999 is filled in by the tests that need conditions of their own.
 */
import { beforeEach, expect, it } from 'vitest';
import type { ViewNumber } from '../../../content/tables/forms';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import { TaskViewNum } from '../../global/views';
import { goToTheWay, openDesignatedUI } from './navigation';

const role = { lv: 30, aid: 5, aname: '蜀', openSerDay: 0 };
/** Function buttons that are closed, and those closed only because their activity does not run. */
const closed = new Set<number>();
const waiting = new Set<number>();
let activityShows = true;
/** What the player saw, in order. */
let seen: unknown[] = [];

/**
 * The 7 in configvalue is the order expected of bottom bar views, whatever z the caller gives. Way
 * 1 has both a rule and a link with a tab, so one must win; way 2 has the link alone.
 */
const TABLES: Record<string, object> = {
  i18n: { 1006065: { value: 'not open' }, 1036640: { value: 'no activity' }, 1: { value: 'really?' } },
  configvalue: { 10146: { content: '7' } },
  buttonsort: {},
  access: {
    1: { superrule: [{ key: 2 }], type: 9, link: [{ key: 1, value: 9, botnum: 5 }, { key: 2 }] },
    2: { link: [{ key: 1, value: 9, botnum: 5 }] },
    3: { link: [{ key: 2, value: 0 }] },
  },
};

/** As tables say it. */
const open = (view: number | string, ...manner: [data?: object, z?: number]) =>
  openDesignatedUI(view as ViewNumber, ...manner);

beforeEach(() => {
  Object.assign(role, { aid: 5 });
  for (const buttons of [closed, waiting]) buttons.clear();
  activityShows = true;
  seen = [];
  const classes = {
    Role: {
      getRoleData: () => role,
      // A waiting button counts as open once activities are skipped, which is how showBtnOpenTips
      // tells it from one closed by its own rules.
      getButtonOpenOrClose: (id: number, skip?: boolean) => !closed.has(id) && (!!skip || !waiting.has(id)),
    },
    Active: { isActivityShow: () => activityShows },
  };
  fakeKivra({
    DataMgr: { getDataInst: (name: keyof typeof classes) => classes[name] },
    ViewMgr: {
      showTips: (text: string) => seen.push(text),
      showUI: (name: string, _callback: null, z: number, data: object) => seen.push([name, z, data]),
      closeUI: (name: string) => seen.push(`close ${name}`),
      closeAllUI: () => seen.push('close all'),
      getUIJsByName: () => null,
      showAlert: ({ describe, sureCallback }: { describe: string; sureCallback(): void }) => {
        seen.push(describe);
        // Agrees at once, so the redirect lands in the list right after the question.
        sureCallback();
      },
    },
  });
  fakeTables(TABLES);
});

const view = (name: string, z: number, data: object) => [name, z, expect.objectContaining(data)];
/**
 * openDesignatedUI puts the chosen tab into both fields, so they must agree.
 */
const tab = (number: number) => ({ goData: number, chooseNum: number });

// A chooseNum of 0 counts as no choice, so view 54 falls back to the 2 of its entry. Way 1 takes
// tab 2 from its rule, while way 2 turns tab 5, counted from 1, into 4.
it.each<[string, () => void, unknown[]]>([
  ['no number', () => open(0), ['功能未开放']],
  ['no entry', () => open(34), []],
  ['no plain record', () => open('9', [1]), []],
  [
    'the entry wins over the caller',
    () => open('9', { viewName: 'x', uid: 3 }, 4),
    [view('role_detail_sys', 4, { viewName: 'role_detail_sys', uid: 3 })],
  ],
  ['the bottom bar stays in sight', () => open('31', {}, 5), [view('common_bag_sys', 7, tab(0))]],
  ['the tab of the entry', () => open(54, { chooseNum: 0 }), [view('copy_list_sys', 7, tab(2))]],
  ['the tab of the caller', () => open(54, { chooseNum: 4 }), [view('copy_list_sys', 7, tab(4))]],
  ['the first rule before the tab of the link', () => goToTheWay(1), [view('role_detail_sys', 0, tab(2))]],
  ['the tab of the link', () => goToTheWay(2), [view('role_detail_sys', 0, tab(4))]],
  ['the bottom bar', () => goToTheWay(3), ['close all']],
  ['no such way', () => goToTheWay(4), []],
])('%s', (_name, go, expected) => {
  go();
  expect(seen).toEqual(expected);
});

it('shows the list of legions to a player without one', () => {
  // A field of 0 never meets a condition, so the player is led on to the list. The closing comes
  // first because show shuts the container before it opens it with new data.
  role.aid = 0;
  open(82);
  expect(seen).toEqual(['close common_uibase_sys', view('common_uibase_sys', 7, { ...tab(1), typeBtn: 2 })]);
});

it.each([
  ['its own rules', [1101], [], false, 'not open'],
  ['the activity', [], [], false, 'no activity'],
  ['the activity of the button', [], [1101], true, 'no activity'],
])('a closed function names %s', (_name, isClosed, isWaiting, shows, text) => {
  for (const id of isClosed) closed.add(id);
  for (const id of isWaiting) waiting.add(id);
  activityShows = shows;
  open(104);
  expect(seen).toEqual([text]);
});

// A number must exceed the value: level 30 passes 29 but not 30. Texts must be equal, and a
// missing field becomes NaN, which fails even without a value.
it.each([
  [{ name: 'aname', value: '蜀' }, 'city_tea_pop'],
  [{ name: 'aname', value: '魏' }, 'not open'],
  [{ name: 'lv', value: 29 }, 'city_tea_pop'],
  [{ name: 'lv', value: 30 }, 'not open'],
  [{ name: 'missing' }, 'not open'],
])('condition %o', (condition, first) => {
  TaskViewNum[999] = { viewName: 'city_tea_pop', cond: [condition] };
  open(999);
  // An opened view is recorded as a list and a message as plain text; flat() yields the view's
  // name or the message alike.
  expect([seen[0]].flat()[0]).toBe(first);
});

it('asks before it leads elsewhere', () => {
  // The role has no such field, so the condition fails; alart 1 finds the question in the i18n
  // table, and other_pop opens by name with the caller's order 3.
  TaskViewNum[999] = { viewName: 'city_tea_pop', cond: [{ name: 'missing', alart: 1, ViewName: 'other_pop' }] };
  open(999, {}, 3);
  expect(seen).toEqual(['really?', view('other_pop', 3, {})]);
});
