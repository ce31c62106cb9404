import { always } from '../always';
import { answer } from '../answers';
import { greet } from '../arrival';
import { proto } from '../protocol';

answer(proto.Friend.MsgBlockListReq, always(proto.Friend.MsgBlockListRsp, {}));

// nobody has anything to wear
greet(always(proto.HeadFrame.MsgHeadFrameRsp, {}));
greet(always(proto.ChatSkin.MsgChatSkinRsp, {}));
