/*
 * The friend list on the common page; the script sets the empty text.
 */
import { prefab } from '../../../engine';
import { friend_list_sys } from './friend_list_sys';
import { FriendPage } from './friend_pages';

export default prefab(friend_list_sys, ui => <FriendPage ui={ui} picture="table" />);
