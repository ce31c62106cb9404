import { lastStage } from '../../../../helpers/ways/stages';
import { Tab } from '../../../../newReducers/social/chat/tabs';

/** Players below this stage do not care for the other servers. */
const CROSS_SERVER_STAGE = 350;

/** Mails that are unread, or whose attachment waits. */
export function getEmailAndChatRedPoint(): boolean {
  const { list = [] } = kivra.NewStore.getData('mailInfo');
  return list.some(({ attach, status, state }) => (attach?.length ? state === 1 : !status));
}

// ---- chat

/** The tabs are there once a login has begun. */
const hasUnread = (tab: number) => !!ChatDatas[tab]?.some(({ read }) => !read);

export function getChatRedPoint(): boolean | number {
  return getAllianceChatRedPoint() || getCrossRedChatPoint() || getWorldChatRedPoint();
}

export function getAllianceChatRedPoint(): number {
  return Number(hasUnread(Tab.LEGION));
}

export function getCrossRedChatPoint(): boolean | 0 {
  return hasUnread(Tab.ABROAD) ? lastStage() >= CROSS_SERVER_STAGE : 0;
}

export function getWorldChatRedPoint(): number {
  return Number(hasUnread(Tab.WORLD));
}

// ---- friends

export function getFriendListRedPoint(): boolean {
  return getFriendRequestRedPoint() || getPrivateChatRedPoint() > 0;
}

export function getFriendRequestRedPoint(): boolean {
  return !!kivra.NewStore.getData('applyFriends').list?.length;
}

function countUnread(roleId: number): number {
  const messages = kivra.DataMgr.getDataInst('Chat').getPrivateChatData(roleId) ?? [];
  return messages.filter(({ read }) => !read).length;
}

export function getPrivateChatRedPoint(): number {
  const { list = [] } = kivra.NewStore.getData('friendInfo');
  return list.reduce((sum, { roleId }) => sum + countUnread(roleId), 0);
}

/** What a friend has written; others do not count. */
export function getRoleTalkPoint(roleId: number): number {
  const isFriend = kivra.NewStore.getData('friendInfo').list?.some(friend => friend.roleId === roleId);
  return isFriend ? countUnread(roleId) : 0;
}
