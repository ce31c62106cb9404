import type { Friend } from '../../../../content/made/messages';
import { HERO } from '../../../../content/names';
import { now, OWN_ID, type Samples } from '../../dev/kit/sample';

const [ME, OTHER] = [OWN_ID, 7];
const list = [
  { roleId: OTHER, name: '醉卧沙场', msg: '今晚军团战，可来？', toId: ME, read: true },
  { roleId: ME, name: '白马听风', msg: '备马，这就来。', toId: OTHER, read: true },
];

const PEOPLE = [
  ['醉卧沙场', HERO.lvBu, 72, 0],
  ['青萝', HERO.simaYi, 31, 0],
  ['陆听涛', HERO.guanYu, 50, 0],
  ['狂歌纵酒', HERO.sunShangxiang, 110, 7200],
  ['李长风', HERO.xiahouDun, 22, 11_000],
  ['映雪', HERO.dianWei, 64, 900_000],
] as const;

const friends = PEOPLE.map(([name, head, lv, away], place): Friend.Friend => {
  return { roleId: OTHER + place, name, head, lv, lastlogout: away && now - away, applyRes: 0 };
});
const marked = friends.map((friend, place) => ({ ...friend, applyRes: place < 3 ? place : 0 }));
const entry = { addCallBack() {}, delete: true };

/** Shows what came last. */
function keepList(): void {
  globalThis.FriendCd = 3;
}

export const samples: Samples = {
  friend_list_sys: {
    messages: { MsgFriendListRsp: { list: friends }, MsgPMLogin: { list: [{ ...list[0], read: false }] } },
  },
  friend_add_sys: { before: keepList, messages: { MsgCommendFriendListRsp: { list: marked } } },
  friend_apply_sys: { messages: { MsgApplyListRsp: { list: friends.slice(2) } } },
  friend_list_unit: {
    rows: [
      { ...entry, friendData: friends[0], btnName: '聊天', redPoint: 1 },
      { ...entry, friendData: friends[3], btnName: '同意', offStr: '想与你结为好友' },
      { friendData: friends[1], btnName: '添加', addCallBack() {}, addFriend: true, req: true },
    ],
  },
  friend_talk_sys: { data: { roleId: OTHER }, messages: { MsgFriendListRsp: { list: friends }, MsgPMLogin: { list } } },
  friend_talk_unit: { rows: list },
};
