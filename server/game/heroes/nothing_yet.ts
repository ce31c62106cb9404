import { always } from '../always';
import { answer } from '../answers';
import { greet } from '../arrival';
import { proto } from '../protocol';

answer(proto.Gear.MsgGearInfoReq, always(proto.Gear.MsgGearInfoRsp, {}));

answer(proto.Kaiwu.MsgKaiwuInfoReq, always(proto.Kaiwu.MsgKaiwuInfoRsp, {}));

// nobody has troops yet
greet(always(proto.Corps.MsgCorpsInfoRsp, { corpsLv: 1 }));
