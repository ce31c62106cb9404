/*
 * Checks lookups of colours, names and arena ranks against small fake tables, then colours one
 * label in a chain of calls, where the outline left by one step decides the look of the next.
 */
import { expect, it, vi } from 'vitest';
import { fakeTables } from '../../../test/fake_tables';
import { Label, Node } from '../../engine';
import * as colors from './colors';

const TABLES: Record<string, object> = {
  color: { 2: { color: '#00ff00', outline: '#000001' }, 3: { color: '#0000ff', dark: '#111111' } },
  item: { 7: { name: '剑', quality: 2, outline: 3 } },
  cardlevel: { 1: { name: '新兵', color: 3 } },
  configvalue: { 10004: { content: '白|绿' }, 10181: { content: '1|2|3|9' } },
  i18n: { 1002451: { value: '魏|蜀|吴|无' }, 1001725: { value: '星' } },
  dan: { 1: { name: '青铜', star: 3, starpoint: 10 }, 2: { name: '白银', star: 1, starpoint: 10 } },
};
fakeTables(TABLES);
const warn = vi.spyOn(console, 'warn').mockReturnValue();

// Rank 1 has three stars of 10 points each. 25 points pay for two and leave 5 on the third; 30 pay
// for all and open rank 2 with 0. With 57, 27 remain there and are kept whole, since no later star
// exists. Camps 0 and 8 fall back to the fourth entry of their lists.
it.each([
  [() => colors.fromatColor(''), 0xffffff],
  [
    () => colors.getColor(3),
    { key: 3, color: 255, dark: 0x111111, daout: 0xffffff, bright: 0xffffff, brout: 0xffffff },
  ],
  [() => colors.getQualityColor(), 0x9a491a],
  [() => colors.getValueColor(99), { color: 'FFFFFF' }],
  [() => colors.getValueColorName(2), '绿'],
  [() => colors.getValueColorName(3), '白色'],
  [() => colors.getItemColorById(7), '#39DB00'],
  [() => colors.withRank('甲', 1), '甲（新兵）'],
  [() => colors.withRank('甲', 2), '甲'],
  [() => colors.getCampName(2), '蜀'],
  [() => colors.getCampName(0), '无'],
  [() => colors.getCampColor(8), '9'],
  [() => colors.arenaPointChange(25), { star: 3, score: 5, rank: 1 }],
  [() => colors.arenaPointChange(30), { star: 1, score: 0, rank: 2 }],
  [() => colors.arenaPointChange(57), { star: 1, score: 27, rank: 2 }],
  [() => colors.setTitleName(10), '青铜 2星'],
])('%s', (ask, answer) => {
  expect(ask()).toEqual(answer);
});

it('colours a label with its outline, or for silk, and takes the outline away again', () => {
  const label = new Node().addComponent(Label);
  const look = () => [label.string, label.node.color, label.outline];
  colors.setTxtItemColor(label, { id: 7 });
  expect(look()).toEqual(['剑', 0x2c8a10, null]);
  // Row 2 brings an outline, so the same item gets its shade for dark ground below instead of the
  // one for silk.
  colors.getColorCfg(label, 2);
  expect(look()).toEqual(['剑', 0x00ff00, { width: 2, color: 1 }]);
  colors.setTxtItemColor(label, { id: 7 });
  expect(look()).toEqual(['剑', 0x39db00, { width: 2, color: 0x192041 }]);
  // Colour row 3 names no outline, so the label loses the one it had.
  colors.setTxtItemColor(label, { name: '刀', quality: 2, outline: 3 }, true);
  expect(look()).toEqual(['刀', 0x0000ff, null]);
  // An earlier lookup of key 99 warned too and would spoil the count.
  warn.mockClear();
  colors.getColorCfg(label, 99);
  expect(look()).toEqual(['刀', 0x0000ff, null]);
  expect(warn).toHaveBeenCalledOnce();
  colors.setLevelColor(2, label);
  expect(label.string).toBe('');
});
