import { beforeEach, expect, it } from 'vitest';
import i18n from '../../../../content/tables/common/i18n.json';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import '../../../global';
import { plainText } from '../../../engine';
import type { BattleAction, SidePos, TargetEntry } from '../../../mgrs/battle/report';
import { battle_lines } from './battle_lines';

const TABLES: Record<string, object> = { i18n, skilllevel: { 7: { name: '横扫' } } };
const DODGE = [{ attrType: 1, id: 4 }];

const names = ['', '关羽', '张飞', '赵云'];
/** The player's side of the report. */
let ownSide: number;
const unitAt = ({ side, pos }: SidePos) => ({
  HP: 100,
  _exchangeSide: side === ownSide ? 1 : 2,
  parInfo: { imgInfo: { name: names[pos] + side } },
});
let lines: battle_lines;

beforeEach(() => {
  fakeTables(TABLES);
  fakeKivra({ SkillMgr: { _getObjMove: unitAt } });
  lines = new battle_lines();
  ownSide = 1;
});

const target = (pos: number, value: number, buffList?: object[]) => ({ side: 2, pos, value, buffList }) as TargetEntry;

it.each<[what: string, targets: TargetEntry[], line: string]>([
  ['a blow', [target(1, 60), target(2, 70.5)], '关羽1「横扫」对关羽2、张飞2造成70点伤害'],
  [
    'a blow that heals who strikes',
    [target(2, 60), { ...target(1, 110), side: 1 }],
    '关羽1「横扫」对张飞2造成40点伤害',
  ],
  ['healing', [target(3, 130)], '关羽1「横扫」为赵云2恢复30点生命'],
  ['one who dodges', [target(1, 60), target(2, 70, DODGE)], '关羽1「横扫」对关羽2、张飞2造成40点伤害'],
  ['somebody named twice', [target(1, 60), target(1, 20)], '关羽1「横扫」对关羽2造成40点伤害'],
  ['no change', [target(1, 100), target(2, 100)], '关羽1对张飞2施展「横扫」'],
])('tells of %s', (_what, tarSidePos, line) => {
  const action: BattleAction = { id: 7, originType: 2, oriSidePos: [{ side: 1, pos: 1 }], tarSidePos };
  lines.addLogData(2, action);
  expect(plainText(lines._logArr[0])).toBe(`【我方】第2回合，${line}`);
});

it('knows the player also as the second side of a report', () => {
  ownSide = 2;
  lines.addLogData(1, { id: 7, originType: 2, oriSidePos: [{ side: 2, pos: 1 }], tarSidePos: [] });
  expect(plainText(lines._logArr[0])).toMatch('【我方】第1回合，关羽2');
});

it('tells of rounds and of buffs that work', () => {
  lines.addLogData(3);
  lines.addLogData(undefined, { id: 1001, originType: 4, oriSidePos: [], tarSidePos: [target(1, 105)] }, '回春');
  expect(lines._logArr.map(plainText)).toEqual(['第3回合', '回春\n恢复5点生命']);
});
