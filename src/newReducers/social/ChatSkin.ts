/*
 * Passes owned chat skins to `keepById`, whether a message brings a list or one skin, which is
 * wrapped to fit.
 */
import type { Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { keepById } from '../shared/slices';

type Owned = Slices['ChatSkin'];

/** The local world sends none of this. */
export const ChatSkin: Reducers<'ChatSkin'> = {
  MsgChatSkinRsp: (owned: Owned, { list }) => keepById(owned, list),
  MsgChatSkinUpdate: (owned: Owned, { chatSkin }) => keepById(owned, [chatSkin]),
};
