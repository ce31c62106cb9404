/*
 * Calls the handlers of RichTextEvents directly, as links would, and checks which views and tips
 * they ask for. Navigation and the view manager are mocks that only record their calls.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { Node, type TouchEvent } from '../../engine';
import { openDesignatedUI } from '../../helpers/ways/navigation';
import { RichTextEvents } from './rich_text_events';

vi.mock('../../helpers/texts/markup');
vi.mock('../../helpers/ways/navigation');

const ViewMgr = { closeAllUI: vi.fn(), isUIShow: vi.fn(), showItemTips: vi.fn(), showTips: vi.fn() };
const roleData = { isrecharge: 0 };
const touch = {} as TouchEvent;
let events: RichTextEvents;

beforeEach(() => {
  vi.clearAllMocks();
  // Hands out the same roleData object each time, so a test can change isrecharge between two
  // calls.
  fakeKivra({ ViewMgr, NewStore: { getData: () => ({ roleData }) } });
  events = new Node().addComponent(RichTextEvents);
});

it('opens the banquet of the line, over a battle that is still shown', () => {
  events.setTxtSpeId(7);
  events.shareBanquet();
  expect(ViewMgr.closeAllUI).toHaveBeenCalledOnce();
  // With the battle on show closeAllUI stays at one call, yet the banquet opens again.
  ViewMgr.isUIShow.mockReturnValue(true);
  events.shareBanquet();
  expect(ViewMgr.closeAllUI).toHaveBeenCalledOnce();
  expect(vi.mocked(openDesignatedUI).mock.calls).toEqual([
    [110, { uid: 7 }],
    [110, { uid: 7 }],
  ]);
});

it('leads to the recharge view only once', () => {
  events.UI_OPEN_28();
  roleData.isrecharge = 1;
  events.UI_OPEN_28();
  expect(vi.mocked(openDesignatedUI).mock.calls).toEqual([[51]]);
  expect([ViewMgr.closeAllUI, ViewMgr.showTips].map(call => call.mock.calls.length)).toEqual([1, 1]);
});

it('shows the item at a place of the text, once it knows the items', () => {
  events.handlerTest(touch, '0');
  events.getTxtEvent([{ id: 1 }, { id: 2 }]);
  events.handlerTest(touch, '1');
  events.handlerTest(touch, '5');
  // The first touch comes before the items and shows nothing. Place 5 is beyond the two items, so
  // itemData is undefined, which toEqual treats as absent.
  expect(ViewMgr.showItemTips.mock.calls).toEqual([[{ data: { itemData: { id: 2 } } }], [{ data: {} }]]);
});
