import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { openKit } from '../../../core/pictures/kit';
import { useTables } from '../../../tables/config';
import { card_detail_pop } from './card_detail_pop';
import popup from './card_detail_pop.prefab';

const TABLES: Record<string, object> = {
  'item.json': { 7: { name: '赵云', quality: 5 } },
  'card.json': { 7: { baseattr: [[2, 169]], skill: [11, 12], lvextra: [[20, 1, 300, 1]] } },
  'cardawaken.json': { 1: { cardid: 7, lv: 1, skill: [13, 12] } },
  'skilllevel.json': { 11: { name: '七进' }, 12: { name: '枪' }, 13: { name: '七出' } },
};

beforeEach(() => {
  vi.stubGlobal('RES_SERVER', '');
  vi.spyOn(console, 'warn').mockReturnValue();
  openKit();
  useTables({ text: name => JSON.stringify(TABLES[name] ?? {}) });
  const answers = { getRoleData: () => ({ name: '子龙' }), getCardAttr: ({ star = 0 }) => ({ 2: star ? 900.7 : 169 }) };
  fakeKivra({ DataMgr: { getDataInst: () => answers } });
});

const team = { id: 7, level: 30, attack: 500 };

it.each([
  ['of the team', { item: { ...team, pos: 2 } }, ['赵云', '500', '七进', 'change']],
  ['the own one', { item: { ...team, pos: 1 } }, ['子龙', '500', '七进']],
  ['a preview', { item: { id: 7, lv: 1, rank: 0, star: 0 }, hideButton: true }, ['赵云', '169', '七进']],
  ['new in the bag', { item: { id: 7, lv: 1 }, reborn: true }, ['赵云', '169', '七进']],
  [
    'raised in the bag',
    { item: { id: 7, lv: 1, star: 1, awaken: 1 }, reborn: true },
    ['赵云', '900', '七出', 'reborn'],
  ],
  [
    'to be raised',
    { item: { id: 7, star: 2 }, hideButton: true, showUpButton: true },
    ['赵云', '900', '七进', 'raise'],
  ],
])('tells of a hero %s, and offers what can be done', (_, data, shown) => {
  const view = popup.instantiate().getComponent(card_detail_pop)!;
  view.initData(data);
  const buttons = { change: view.ndChange, reborn: view.ndReborn, raise: view.ndRaise };
  const offered = Object.entries(buttons).flatMap(([name, { active }]) => (active ? name : []));
  expect([view.txtName.string, view.txtMain[0].string, view.skills[0].lbName.string, ...offered]).toEqual(shown);
});
