import type { Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';

type Owned = Slices['ChatSkin'];

export const ChatSkin: Reducers<'ChatSkin'> = {
  MsgChatSkinRsp(owned: Owned, { list = [] }) {
    for (const skin of list) owned[skin.id] = skin;
    return owned;
  },

  MsgChatSkinUpdate(owned: Owned, { chatSkin }) {
    owned[chatSkin.id] = chatSkin;
    return owned;
  },
};
