/*
 * Sends fixed records: empty gear info on request, and corps level 1 as a greeting.
 */
import { always } from '../always';
import { answer } from '../answers';
import { greet } from '../arrival';
import { proto } from '../protocol';

answer(proto.Gear.MsgGearInfoReq, always(proto.Gear.MsgGearInfoRsp, {}));

// nobody has troops yet
greet(always(proto.Corps.MsgCorpsInfoRsp, { corpsLv: 1 }));
