import { always } from '../always';
import { greet } from '../arrival';
import { proto } from '../protocol';

greet(always(proto.DiceBuff.MsgDiceBuffRsp, {}));
