/*
 * Lays out the list of friend requests, with room left below for two buttons that delete or accept
 * all of them at once.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { friend_apply_sys } from './friend_apply_sys';
import { FriendPage } from './friend_pages';

export default prefab(friend_apply_sys, ui => (
  <FriendPage ui={ui} picture="drum" empty="暂无好友申请" below={108}>
    <TextButton text="全部删除" role="silk" centerX={-140} bottom={40} click={ui.didClickDelete} />
    <TextButton text="全部同意" role="jade" centerX={140} bottom={40} click={ui.didClickOneAdd} />
  </FriendPage>
));
