import { always } from '../always';
import { answer } from '../answers';
import { greet } from '../arrival';
import { proto } from '../protocol';

answer(proto.Flag.MsgFlagInfoReq, always(proto.Flag.MsgFlagInfoRsp, {}));

answer(proto.Gear.MsgGearInfoReq, always(proto.Gear.MsgGearInfoRsp, {}));

answer(proto.Kaiwu.MsgKaiwuInfoReq, always(proto.Kaiwu.MsgKaiwuInfoRsp, {}));

// nobody has gear or troops yet
greet(always(proto.Equip.MsgEquipInfoRsp, {}));
greet(always(proto.Cloth.MsgClothInfoRsp, {}));
greet(always(proto.Jewely.MsgJewelyInfoRsp, {}));
greet(always(proto.Weapon.MsgWeaponInfoRsp, {}));
greet(always(proto.Mount.MsgMountInfoRsp, {}));
greet(always(proto.Soul.MsgSoulInfoRsp, {}));
greet(always(proto.Arrange.MsgArrangeInfoRsp, {}));
greet(always(proto.Counsellor.MsgCounsellorInfoRsp, {}));
greet(always(proto.Corps.MsgCorpsInfoRsp, { corpsLv: 1 }));
