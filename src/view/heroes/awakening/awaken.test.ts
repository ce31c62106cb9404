/*
 * Plays through the choice of heroes for an awakening, with the real data manager over a faked
 * store, network and view manager. The panel opens the picker through the faked `showUI`, the test
 * taps its rows, and `events` collects the uids sent or the tips shown. The one test runs in a
 * fixed order, as every step builds on the choice left by the one before.
 */
import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { HERO, ITEM } from '../../../../content/names';
import { openContent } from '../../../../test/content';
import { fakeKivra } from '../../../../test/fake_kivra';
import { onStage } from '../../../../test/stage';
import { addFrame, engine, frameByName } from '../../../engine';
import '../../../global';
import { data_mgr } from '../../../mgrs/data/data_mgr';
import type { card_awake_pop } from './card_awake_pop';
import popup from './card_awake_pop.prefab';
import panel from './card_awake_unit.prefab';
import { card_awake2_unit } from './card_awake2_unit';

const MISSING = '觉醒所需的武将或材料不足';

/**
 * Read by the faked store at each call, so changing it in the middle of the test takes effect.
 */
let stones: number;
/**
 * Holds both tips and lists of uids; the last entry tells how the latest attempt ended.
 */
let events: unknown[];
/**
 * The picker opened last; `rows` and the test reach it through this.
 */
let picker: card_awake_pop;

const spare = (uid: number, id: number, more: object = {}) => ({ uid, id, lv: 1, rank: 0, star: 0, ...more });
/** The first one has a level, so that he is offered last; 17 has a star, and is not offered. */
const cardBag = [
  spare(11, HERO.zhaoYun, { lv: 2 }),
  spare(12, HERO.zhaoYun),
  ...[13, 14, 15, 16].map(uid => spare(uid, HERO.zhangFei)),
  spare(17, HERO.zhangFei, { star: 1 }),
];

beforeAll(() => {
  openContent();
  // Gives the name of the night scene a frame that is already there, so that the panel finds a
  // picture under it.
  addFrame('scene/awaken-night', frameByName('panel-silk')!);
  vi.stubGlobal('Proto_MAP', { Card: { MsgCardAwakenReq: 'awaken' } });
});

beforeEach(() => {
  [events, stones] = [[], 30];
  // Made anew before a test, so that no choice or event carries over.
  fakeKivra({
    DataMgr: new data_mgr(),
    Net: { request: (_name: string, { consumeUid }: { consumeUid: number[] }) => events.push(consumeUid) },
    NewStore: {
      getData: (key: string) =>
        key === 'bagInfo' ? { cardBag, countMgr: { [ITEM.awakeningStone]: stones }, mapBag: [] } : {},
    },
    ViewMgr: {
      showTips: (text: string) => events.push(text),
      // Confirms at once, so an alert does not hold up the awakening.
      showAlert: ({ sureCallback }: { sureCallback(): void }) => sureCallback(),
      showUI(_name: string, _callback: null, _z: number, data: Parameters<card_awake_pop['initData']>[0]) {
        picker = onStage(popup, data);
        // Lets three frames pass, so the list has been updated before `rows` looks for its cells.
        for (let frame = 0; frame < 3; frame++) engine.step(0.02);
      },
    },
  });
});

const rows = () => picker.node.getComponentsInChildren(card_awake2_unit);
/**
 * Taps every row, more than the four that fit, to show that the limit holds.
 */
const tapAll = () => {
  for (const row of rows()) row.didClick();
};

it('only heroes whose choice was confirmed are used up', () => {
  const unit = onStage(panel);
  const hero = { uid: 1, id: HERO.zhaoYun, pos: 2, star: 5 };
  const awaken = () => {
    unit.didClickAwakeBtn();
    return events.at(-1);
  };
  unit.setData(hero);
  unit.didClickGroup();
  tapAll();
  // Five rows are tapped but the count stops at 4/4. Nothing has been confirmed yet, so the
  // awakening is still refused.
  expect([rows().length, picker.lbCount.string, awaken()]).toEqual([5, '4/4', MISSING]);
  // Closing without 确定 drops the choice, which is why the next picker starts at 0/4.
  picker.close();

  unit.didClickGroup();
  expect(picker.lbCount.string).toBe('0/4');
  tapAll();
  picker.didClickSure();
  // After confirming, 12 to 16 are used up, while 11 with his level 2 is spared.
  expect(awaken()).toEqual([12, 13, 14, 15, 16]);
  // One stone below 30 is enough to refuse, although the heroes are still chosen.
  stones = 29;
  expect(awaken()).toBe(MISSING);
  stones = 30;
  // Setting the same hero again forgets the confirmed choice, so 30 stones alone no longer
  // suffice.
  unit.setData(hero);
  expect(awaken()).toBe(MISSING);
});
