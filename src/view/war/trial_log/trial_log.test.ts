import { beforeEach, expect, it } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import '../../../global';
import { clearRtProto } from '../../../helpers/texts/markup';
import { type LogEntry, lineOf } from './log_lines';

const reward = [{ type: 'item', value: '7:10' }];
const texts = { 1001325: '0 1 2 3', 1001326: '0 1 2', 1001355: '0 1', 1001356: '0 1 2', 1001417: '0 1 2 3' };
const fill = (text: string) => text.replace(/\d/g, place => `\${str${place}}`);

beforeEach(() => {
  fakeKivra();
  fakeTables({
    item: { 7: { name: '币' } },
    color: { 5: { color: 'FF0000' } },
    i18n: Object.fromEntries(Object.entries(texts).map(([id, text]) => [id, { value: fill(text) }])),
    horsepass: { 3: { robotname: '马贼', winreward: 2 } },
    reward: { 2: { rewardDefs: reward } },
    tongque: { 1: { id: 1, quality: 5, reward } },
  });
});

const time = new Date(2027, 2, 12, 9, 5).getTime() / 1000;
const guidance = { showType: 4, id: 1, time, rate: 2500, tongName: '甲', otherName: '<b>乙' } as const;

it.each<[LogEntry, string]>([
  [{ showType: 1, time, horselv: 3, name: '甲', multiple: 2 }, '甲 马贼 币×20'],
  [{ showType: 2, time, horselv: 3, multiple: 0 }, '马贼 币×10'],
  [{ showType: 3, time, name: '<b>乙' }, '<b>乙'],
  [{ ...guidance, type: 1 }, '甲 币×2'],
  [{ ...guidance, type: 2 }, '甲 <b>乙 币×7'],
])('tells of %o', (entry, line) => {
  expect(clearRtProto(lineOf(entry))).toBe(`031209:05 ${line}`);
});
