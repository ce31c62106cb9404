import { beforeEach, expect, it, vi } from 'vitest';
import type { Common } from '../../../../content/made/messages';
import { CURRENCY, ITEM } from '../../../../content/names';
import { fakeKivra } from '../../../../test/fake_kivra';
import { onStage } from '../../../../test/stage';
import { openKit } from '../../../core/pictures/kit';
import { engine, input, middleOf } from '../../../engine';
import { useTables } from '../../../tables/config';
import type { card_uplv_sys } from './card_uplv_sys';
import prefab from './card_uplv_sys.prefab';
import { level_watch } from './level_watch';

const texts = { 1001001: '缺${str0}', 1001062: '已满', 1001063: '成功', 1001065: '太贵', 1001071: '超过主公' };
const level = {
  cost: [[{ type: 'currency', value: '2:40' }]],
  rateupcost: [ITEM.breakthroughPill, 500],
  failloss: 250,
};
const TABLES: Record<string, object> = {
  'i18n.json': Object.fromEntries(Object.entries(texts).map(([id, value]) => [id, { value }])),
  'item.json': { [ITEM.breakthroughPill]: { name: '丹' } },
  'card.json': { 7: { quality: 1 } },
  'cardlevel.json': { 10: level, 11: { ...level, describe: '新衔' }, 12: { ...level, describe: '旧事' }, 13: level },
};

let owned: Record<number, number>;
let hero: { uid: number; id: number; lv: number; levelUpRate: number } | null;
/** What the player was told, what opened and what was asked for. */
let seen: unknown[];

beforeEach(() => {
  owned = { [CURRENCY.experience]: 100, [ITEM.breakthroughPill]: 3 };
  hero = { uid: 5, id: 7, lv: 11, levelUpRate: 9100 };
  seen = [];
  vi.stubGlobal('Proto_MAP', { Card: {} });
  vi.stubGlobal('RES_SERVER', '');
  vi.spyOn(console, 'warn').mockReturnValue();
  openKit();
  useTables({ text: name => JSON.stringify(TABLES[name] ?? {}) });
  const data = {
    getItemCount: (id: number) => owned[id],
    getMyHeroCardData: () => ({ level: 12 }),
    getBagCardByUid: () => hero,
    getRoleData: () => ({ name: '子龙' }),
  };
  fakeKivra({
    DataMgr: { getDataInst: () => data },
    Net: { request: (_request: object, fields: object) => seen.push(fields) },
    ViewMgr: {
      showTips: (text: string) => seen.push(text),
      showUI: (name: string, _opened: null, _z: number, shown: object) => seen.push([name, shown]),
    },
  });
});

function open(): card_uplv_sys['level'] {
  const view = onStage(prefab, { bagUid: 5 });
  return view.level;
}

it.each([
  ['asks for one level', {}, {}, { uid: 5 }],
  ['names what is too dear', { [CURRENCY.experience]: 39 }, {}, '太贵'],
  ['keeps others behind the own hero', {}, { lv: 12 }, '超过主公'],
])('%s, once in half a second', (_, purse, change, expected) => {
  Object.assign(owned, purse);
  Object.assign(hero!, change);
  const panel = open();
  panel.didClickLevelUp();
  Object.assign(owned, { [CURRENCY.experience]: 100 });
  panel.didClickLevelUp();
  expect(seen).toEqual([expected]);
  engine.step(0.5);
  panel.didClickLevelUp();
  expect(seen).toHaveLength(2);
});

it('goes on from level to level while the button is held, until it is too dear', () => {
  const middle = middleOf(open().ndLevelUp.worldRect);
  input.post('touch-start', 1, middle);
  const asked = [0, 1, 1].map(seconds => {
    for (let frame = 0; frame <= 20 * seconds; frame++) engine.step(0.05);
    owned[CURRENCY.experience] = seconds ? 0 : 100;
    return seen.length;
  });
  input.post('touch-end', 1, middle);
  engine.step(0.05);
  expect([asked, seen.at(-1)]).toEqual([[1, 2, 2], { uid: 5 }]);
});

it.each([
  ['nothing is left to gain', {}, { levelUpRate: 10_000 }, '已满'],
  ['there are none', { [ITEM.breakthroughPill]: 0 }, {}, '缺丹'],
  ['the level is too dear', { [CURRENCY.experience]: 1 }, {}, '太贵'],
  [
    'two do it',
    {},
    {},
    ['common_itemadd_pop', expect.objectContaining({ id: ITEM.breakthroughPill, min: 1, max: 2, num: 2 })],
  ],
])('pills: %s', (_, purse, change, expected) => {
  Object.assign(owned, purse);
  Object.assign(hero!, change);
  open().didUseItem();
  expect(seen).toEqual([expected]);
});

it('writes rates without zeros, and ends with the last level', () => {
  const panel = open();
  expect([panel.rate.lbText.string, panel.lbLoss.string, panel.ndSteps.active]).toEqual(['91%', '2.5%', true]);
  panel.setHero({ ...hero!, lv: 13 });
  expect(panel.ndSteps.active).toBe(false);
});

it('tells of a level only when the hero for whom it was asked has reached it', () => {
  const watch = new level_watch();
  const record = (uid: number, pos: number, reached: number) => ({ uid, pos, level: reached }) as Common.Member;
  watch.expect({ uid: 1, id: 7, pos: 1, level: 10 });
  watch.expect({ uid: 2, id: 7, pos: 2, level: 10 });
  for (const silent of [record(1, 1, 10), record(3, 3, 11), undefined]) watch.hear(silent);
  expect(seen).toEqual([]);
  for (const reached of [record(2, 2, 11), record(1, 1, 11), record(1, 1, 12)]) watch.hear(reached);
  const title = ['card_knighthood_pop', { data: { name: '子龙', level: 11 } }];
  expect(seen).toEqual(['成功', '成功', title, '成功', ['login_story_sys', { content: '旧事' }]]);
});
