import { beforeAll, beforeEach, expect, it, test, vi } from 'vitest';
import { HERO, ITEM } from '../../../../content/names';
import { openContent } from '../../../../test/content';
import { fakeKivra } from '../../../../test/fake_kivra';
import { onStage } from '../../../../test/stage';
import { addFrame, frameByName, plainText } from '../../../engine';
import '../../../global';
import { data_mgr } from '../../../mgrs/data/data_mgr';
import type { HeroRecord } from '../detail/hero_record';
import { bonusList, nextBonus } from './bonus_texts';
import screen from './card_culture_sys.prefab';
import { offeredTabs } from './tabs';

let slices: Record<string, object>;
let events: unknown[];

beforeAll(() => {
  openContent();
  for (const name of ['insight-night', 'awaken-night']) addFrame(`scene/${name}`, frameByName('panel-silk')!);
});

beforeEach(() => {
  events = [];
  vi.stubGlobal('Proto_MAP', { Card: { MsgStrengCardRankReq: 'rank', MsgStrengCardStarReq: 'star' } });
  fakeKivra({
    DataMgr: new data_mgr(),
    Net: { request: (name: string, { uid, ...offer }: object & { uid: number }) => events.push([name, uid, offer]) },
    NewStore: {
      getData: (key: string) => slices[key] ?? {},
    },
    ViewMgr: {
      showTips: (text: string) => events.push(text),
      showRule: (text: number) => events.push(text),
      showAlert: ({ describe, sureCallback }: { describe: string; sureCallback(): void }) => {
        events.push(plainText(describe));
        sureCallback();
      },
    },
  });
});

const spare = (uid: number, id: number, more: object = {}) => ({ uid, id, lv: 1, rank: 0, star: 0, ...more });

function open(hero: HeroRecord, { pills = 100, standIns = 0, bag = [] as HeroRecord[], cardList = undefined } = {}) {
  slices = {
    roleInfo: { roleData: { name: '子龙' } },
    groupData: { list: [{ uid: 1, id: HERO.ownSpear, pos: 1, level: 70, rank: 5 }, hero] },
    bagInfo: {
      cardBag: bag,
      countMgr: { [ITEM.rankPill]: pills, [ITEM.orangeForRank]: standIns },
      mapBag: standIns ? [{ id: ITEM.orangeForRank }] : [],
    },
  };
  return onStage(screen, { select: hero, cardList });
}

const hungry = { uid: 2, id: HERO.zhangFei, pos: 2, level: 50, rank: 5 };
const studied = spare(11, HERO.zhangFei, { study: 3 });
const [fresh, other] = [spare(12, HERO.maChao), spare(13, HERO.huangZhong)];

it.each([
  ['the pills are short', { pills: 1, standIns: 1, bag: [fresh] }, ['进阶丹不足']],
  [
    'an item stands in',
    { standIns: 1, bag: [fresh] },
    [['rank', 2, { superConsume: { id: ITEM.orangeForRank, count: 1 } }]],
  ],
  [
    'somebody is used up',
    { bag: [studied, other, fresh] },
    ['进阶将消耗马超，是否继续？', ['rank', 2, { consumeUid: 12 }]],
  ],
  ['everybody has studied', { bag: [studied] }, ['没有可消耗的同品质武将']],
])('a rank is asked for when %s', (_, goods, expected) => {
  open(hungry, goods).didClickRankBtn();
  expect(events).toEqual(expected);
});

it('needs nobody for the own hero', () => {
  const view = open({ uid: 1, id: HERO.ownSpear, pos: 1, level: 70, rank: 5 });
  view.didClickRankBtn();
  expect([view.growth.lbTitle.string, events]).toEqual(['子龙   +5', [['rank', 1, {}]]]);
});

it('follows a hero of the bag, and shows no price after the last step', () => {
  const guest = spare(21, HERO.maChao, { lv: 30, rank: 14 });
  const view = open(guest, { cardList: [guest] as never });
  const shown = () => [view.growth.lbTitle.string, view.price.node.active, view.ndRank.active];
  expect(shown()).toEqual(['马超   +14', true, true]);
  slices.bagInfo = { cardUidData: { 21: { ...guest, rank: 15 } } };
  kivra.NewStore.dispatchEvent('MsgUpdateCardBagRsp');
  expect(shown()).toEqual(['马超   +15', false, false]);
  view.didClickStar();
  expect(shown()).toEqual(['马超  0星', true, false]);
});

it('tells the rules of awakening, and none of ranks', () => {
  const view = open({ uid: 2, id: HERO.lvBu, pos: 2, level: 70 });
  expect(view.ndRule.active).toBe(false);
  view.didClickAwake();
  view.didClickRule();
  expect([view.ndRule.active, events]).toEqual([true, [1002332]]);
});

it.each([
  ['own', HERO.ownSpear, 70, 'Kaiwu'],
  ['golden', HERO.lvBu, 70, 'Awake'],
  ['golden', HERO.lvBu, 59, undefined],
  ['orange', HERO.zhangFei, 70, undefined],
])('offers the %s hero %i of a leader at level %i also %s', (_, id, level, more) => {
  slices = { groupData: { list: [{ uid: 1, id: HERO.ownSpear, pos: 1, level }] } };
  expect(offeredTabs({ id })[3]).toBe(more);
});

test('bonuses count by steps of study, and are told by layers', () => {
  const pupil = { id: HERO.zhangFei, study: 10 };
  expect(plainText(nextBonus('Study', pupil))).toBe('研习至4重激活第2重加成\n攻击+6.00%');
  const [reached, next] = bonusList('Study', pupil).split('\n');
  expect(plainText(reached)).toBe('研习至2重激活第1重加成 攻击+3.00%');
  expect([reached, next].map(line => /#\w+/.exec(line)?.[0])).toEqual(['#2b8b7c', '#3b2a2a']);
});
