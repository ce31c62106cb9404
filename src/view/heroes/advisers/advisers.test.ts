import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { ITEM } from '../../../../content/names';
import { openContent } from '../../../../test/content';
import { fakeKivra } from '../../../../test/fake_kivra';
import { onStage } from '../../../../test/stage';
import { addFrame, frameByName } from '../../../engine';
import '../../../global';
import { data_mgr } from '../../../mgrs/data/data_mgr';
import synthesis from './adviser_conspiracy_sys.prefab';
import refining from './adviser_offer_sys.prefab';
import { card_adviser_unit } from './card_adviser_unit';

const [GREEN, BLUE, PURPLE, ORANGE] = [41201, 41301, 41401, 41501];

let counsellorBag: object[];
let events: unknown[];
/** What the player is given to choose from. */
let offered: { uid: number; click(): void }[];

const adviser = (uid: number, id: number) => ({ uid, id, cardPos: 0, equipIndex: 0 });

beforeAll(() => {
  openContent();
  addFrame('scene/plan-carpet', frameByName('panel-silk')!);
  const names = { MsgCounsellorSynthesisReq: 'join', MsgClearCounsellorReq: 'refine' };
  vi.stubGlobal('Proto_MAP', { Counsellor: names });
});

beforeEach(() => {
  [events, offered, counsellorBag] = [[], [], []];
  fakeKivra({
    DataMgr: new data_mgr(),
    Net: { request: (name: string, fields: object) => events.push([name, fields]) },
    NewStore: {
      getData: (key: string) =>
        key === 'bagInfo' ? { counsellorBag, countMgr: { [ITEM.adviceSlips]: 9, [ITEM.scholarCard]: 1 } } : {},
    },
    ViewMgr: {
      showTips: (text: string) => events.push(text),
      showUI: (name: string, _done: null, _z: number, data: { itemList: typeof offered; click(id: number): void }) => {
        if (name === 'adviser_choose_sys') offered = data.itemList;
        else events.push(name);
        if (name === 'adviser_item_sys') data.click(ITEM.scholarCard);
      },
    },
  });
});

it('only advisers of one quality are joined, and none of them twice', () => {
  const all = [GREEN, BLUE, PURPLE, PURPLE, BLUE, PURPLE, ORANGE, ORANGE];
  counsellorBag = all.map((id, place) => adviser(place + 1, id));
  const view = onStage(synthesis);
  const slots = view.node.getComponentsInChildren(card_adviser_unit);
  const uids = () => offered.map(({ uid }) => uid);
  slots[0].didClickAdd();
  expect(uids()).toEqual([1, 2, 3, 4, 5, 6]);
  offered[2].click();
  slots[4].didClickAdd();
  expect(uids()).toEqual([4, 6]);
  offered[0].click();
  view.didClickSynthesis();
  // what was chosen before by hand goes
  view.didClickOneUp();
  view.didClickSynthesis();
  slots[0].didClick();
  view.didClickSynthesis();
  expect(events).toEqual([['join', { uidList: [3, 4] }], ['join', { uidList: [2, 5] }], '至少需要两名同品质的军师']);
});

it('a special item goes with one refining, unless that is sure of its skill', () => {
  const item = { ...adviser(1, ORANGE), cardPos: 1, equipIndex: 1, upCount: 14 } as never as { uid: number };
  const view = onStage(refining, { item: item as never });
  view.didClickItem();
  view.didClickClear();
  kivra.NewStore.dispatchEvent('MsgCounsellorBagUpdate', { list: [{ ...item, upCount: 15 }] });
  view.didClickItem();
  view.didClickClear();
  expect(events).toEqual([
    'adviser_item_sys',
    ['refine', { uid: 1, superConsume: { id: ITEM.scholarCard, count: 1 } }],
    '本次必得稀有技能，无需特殊道具',
    ['refine', { uid: 1, superConsume: undefined }],
  ]);
});
