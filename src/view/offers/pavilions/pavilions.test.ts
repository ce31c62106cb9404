/*
 * Plays the weapon pavilion on a stage with a faked game around it. The store is real, so messages
 * sent into it reach the view by its own listeners, while requests and reward popups are only
 * recorded. The cases cover paying with tickets, and the flight of prizes with the ways round it.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import map from '../../../../content/made/ProtoMap.json';
import schema from '../../../../content/made/schema.json';
import { ACTIVITY, BUTTON, CURRENCY, ITEM } from '../../../../content/names';
import { pavilion } from '../../../../content/rules/activities/pavilions';
import { openContent } from '../../../../test/content';
import { fakeKivra } from '../../../../test/fake_kivra';
import { onStage } from '../../../../test/stage';
import { ProtoTool } from '../../../3rdpart/prototool';
import { engine, scene } from '../../../engine';
import { readConfigs } from '../../../mgrs/data/active/activity_configs';
import { NewStore } from '../../../newStore';
import type { monthend_weapon_sys } from './monthend_weapon_sys';
import prefab from './monthend_weapon_sys.prefab';

const { weaponPavilion: actId } = ACTIVITY;
/**
 * Eight prizes, one for each cloud: rows 11 to 18 give the things 1001 to 1008.
 */
const data = readConfigs(
  Array.from({ length: 8 }, (_, place) => pavilion.prize({ row: 11 + place }, [[1001 + place, 1]])),
);

/**
 * Made anew before each case, and read by the fakes at the moment of the call, so a case can
 * change them while the view is open.
 */
let store: NewStore;
let bag: Record<number, number>;
let isGiftsOpen: boolean;
const [request, showRewardGet] = [vi.fn(), vi.fn()];

beforeEach(() => {
  vi.clearAllMocks();
  vi.stubGlobal('WinSize', { width: 720, height: 1280 });
  openContent();
  scene.setSize(720, 1280);
  store = new NewStore();
  [bag, isGiftsOpen] = [{}, false];
  const active = {
    // One object stands in for the activity data and the bag alike, whichever is asked for.
    getActCacheCfgsById: () => ({ data }),
    getActivityOpenTimeEnded: () => 0,
    isActivityOpen: () => true,
  };
  fakeKivra({
    DataMgr: { getDataInst: () => ({ ...active, getItemCount: (id: number) => bag[id] ?? 0 }) },
    Net: { request },
    NewStore: store,
    ViewMgr: { isUIShow: () => isGiftsOpen, showRewardGet, showBuyMallSuccTips() {} },
  });
  new ProtoTool().loadJsonFinish(() => {}, {}, { protoMap: map.protoMap, schema });
});
function open(): monthend_weapon_sys {
  return onStage(prefab, { btnId: BUTTON.weaponPavilion });
}
const hear = (state: Record<string, unknown>) => store.dispatchData(Proto_MAP.Activity.MsgWeaponDrawInfoRsp.id, state);
/**
 * 7 draws towards a goal of 10, and 23 draws in the round, which leaves 37.
 */
const won = { count: 7, times: 23, rewardList: [{ id: 1001, count: 1 }] };

it('tickets pay for as many draws as there are, whatever the gold', () => {
  const view = open();
  view.didClickDraw(10);
  // Neither tickets nor gold, so the draw is refused before a request.
  expect(request).not.toHaveBeenCalled();
  bag = { [ITEM.weaponTicket]: 3 };
  // Filling the bag redraws nothing by itself; this message makes the view read it again.
  store.triggerDesignListener('MsgMapBagItemDataUpdate');
  expect(view.buttons.words[1].string).toBe('抽3次');
  view.didClickDraw(10);
  // Id 12 is the row for ten draws, though just 3 tickets are there.
  expect(request).toHaveBeenLastCalledWith(Proto_MAP.Activity.MsgWeaponDrawReq, { id: 12 });
});

it('prizes fly before they are told, unless the player skips that or looks at the gifts', () => {
  // Plenty of gold, so that only the flight can hold back the draw below.
  bag = { [CURRENCY.gold]: 9999 };
  const view = open();
  store.dispatchData(Proto_MAP.Activity.MsgRankRewardRsp.id, { actId, list: [{ key: 10 }, { key: 30 }] });
  hear(won);
  expect([view.bar.lbText.string, view.rtSure.string]).toEqual([
    expect.stringMatching('7/10'),
    expect.stringContaining('37'),
  ]);
  view.didClickDraw(1);
  // The last of eight prizes needs 7 × 0.2 = 1.4 seconds to arrive, and the flight ends at 1.5.
  engine.step(1.4);
  expect([request, showRewardGet].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
  // Distance of each prize from the middle: its place plus its own offset within that place.
  const prizes = () =>
    view.clouds.places.map(({ x, y, children: [prize] }) => Math.round(Math.hypot(x + prize.x, y + prize.y)));
  expect(prizes()).toEqual(Array(8).fill(0));
  engine.step(0.2);
  // At 1.6 seconds they are back; the nearest place, at 118 and -196, is about 229 away.
  expect(Math.min(...prizes())).toBeGreaterThan(200);
  expect(showRewardGet).toHaveBeenCalledTimes(1);

  view.skip.isOn = true;
  hear(won);
  expect(showRewardGet).toHaveBeenCalledTimes(2);
  // Now the popup of gifts would present the rewards, so the count stays at 2.
  isGiftsOpen = true;
  hear(won);
  expect(showRewardGet).toHaveBeenCalledTimes(2);
});
