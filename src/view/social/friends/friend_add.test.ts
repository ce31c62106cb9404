/*
 * Puts the page for adding friends on a stage with faked tables, network and tips, then plays the
 * server by triggering its messages. The page is staged anew before each test, and opening it
 * already sends one request for proposals. The tests follow the requests, tips and titles from
 * there.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { onStage } from '../../../../test/stage';
import { openKit } from '../../../core/pictures/kit';
import type { Event } from '../../../global/events';
import '../../../global';
import type { friend_add_sys } from './friend_add_sys';
import page from './friend_add_sys.prefab';

const request = vi.fn();
const showTips = vi.fn();
let view: friend_add_sys;

/**
 * Makes new objects on each call, because the page writes `applyRes` into the entries it is given.
 */
const people = () =>
  [1, 2, 3].map(roleId => ({ roleId, name: `${roleId}`, head: 0, lv: 1, lastlogout: 0, applyRes: 0 }));

beforeEach(() => {
  vi.stubGlobal('RoleId', 9);
  // Empty, so that the page asks for proposals as it opens.
  vi.stubGlobal('FriendCd', null);
  vi.stubGlobal('RES_SERVER', '');
  const Friend = { MsgCommendFriendListReq: 'propose', MsgSearchRoleReq: 'search', MsgAddApplyReq: 'ask' };
  vi.stubGlobal('Proto_MAP', { Friend });
  // Has to come before the staging; otherwise the request sent on opening would be lost from the
  // count.
  vi.clearAllMocks();
  openKit();
  const ids = [1001403, 1001404, 1001396, 1001395, 1001397, 1001466];
  const texts = ['推荐', '结果', '已换', '已发', '全已申请', '太快'];
  fakeTables({ i18n: Object.fromEntries(ids.map((id, place) => [id, { value: texts[place] }])) });
  fakeKivra({
    DataMgr: { getDataInst: () => ({ getRoleData: () => ({ name: '子龙' }) }) },
    Net: { request },
    ViewMgr: { showTips },
  });
  // Comes last, since the page reads the globals, texts and stores while it opens.
  view = onStage(page);
});

const tell = (message: Event, reply: object) => kivra.NewStore.triggerDesignListener(message, reply);
const answer = () => tell('MsgCommendFriendListRsp', { list: people() });

it('proposes people once in a while, and tells them from those who were searched for', () => {
  view.didClickChange();
  // The one request is from the opening. It set `FriendCd` to 3, so the tap for other people only
  // brings the tip.
  expect([request.mock.calls, showTips.mock.lastCall]).toEqual([[['propose', { roleId: 9 }]], ['太快']]);
  view.edName.string = '子龙';
  view.didClickSeek();
  // '子龙' is the player's own name, for which no search is sent, so the count stays at 1.
  expect(request).toHaveBeenCalledTimes(1);
  view.edName.string = '孟起兄';
  view.didClickSeek();
  answer();
  // The first answer after a search is titled as a result; the next one, which nobody searched
  // for, as proposals.
  expect([request.mock.lastCall, view.lbTitle.string]).toEqual([['search', { roleName: '孟起兄' }], '结果']);
  answer();
  expect(view.lbTitle.string).toBe('推荐');
});

it('asks everybody shown, unless all have been asked', () => {
  answer();
  tell('MsgAddApplyRsp', { result: true, roleId: [1, 2] });
  view.didClickOneAdd();
  // 3 has not been asked yet, so the request goes out, and it names all three, also those asked
  // before.
  expect(request.mock.lastCall).toEqual(['ask', { roleId: [1, 2, 3] }]);
  tell('MsgAddApplyRsp', { result: true, roleId: [3] });
  request.mockClear();
  view.didClickOneAdd();
  expect([request.mock.calls, showTips.mock.lastCall]).toEqual([[], ['全已申请']]);
});
