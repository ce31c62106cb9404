import { always } from './always';
import { showTeam } from './models/Card';
import { tellHistory } from './models/Chat';
import { tellAbsence } from './models/LogoutRwd';
import { tellGifts } from './models/OpenFunction';
import { ownHero } from './parts/team';
import type { Player } from './player';
import { proto } from './protocol';

/** Tells a player who has just come something that the client never asks for. */
type Greeting = (player: Player) => void;

/** In the order in which they are told. */
const greetings: Greeting[] = [
  showTeam,
  showOwnPartner,

  // nobody has gear or troops yet
  always(proto.Equip.MsgEquipInfoRsp, {}),
  always(proto.Cloth.MsgClothInfoRsp, {}),
  always(proto.Jewely.MsgJewelyInfoRsp, {}),
  always(proto.Weapon.MsgWeaponInfoRsp, {}),
  always(proto.Mount.MsgMountInfoRsp, {}),
  always(proto.Soul.MsgSoulInfoRsp, {}),
  always(proto.Arrange.MsgArrangeInfoRsp, {}),
  always(proto.Counsellor.MsgCounsellorInfoRsp, {}),
  always(proto.Corps.MsgCorpsInfoRsp, { corpsLv: 1 }),

  // nor ranks or things to wear
  always(proto.OfficialRank.MsgOfficialRankInfoRsp, { recharge: 0 }),
  always(proto.OfficialRank.MsgAtlasDataRsp, {}),
  always(proto.OfficialRank.MsgOfficialMultipleRsp, {}),
  always(proto.Wardrobe.MsgWardrobeRsp, {}),
  always(proto.HeadFrame.MsgHeadFrameRsp, {}),
  always(proto.ChatSkin.MsgChatSkinRsp, {}),
  always(proto.DiceBuff.MsgDiceBuffRsp, {}),
  always(proto.Activity.MsgSevenSignInfoRsp, { awdStatus: Array(7).fill(0) }),
  always(proto.WangZhe.MsgWangZheUpdateRankRsp, { rank: 0, point: 0, name: '', head: 0, myName: '' }),

  tellGifts,
  tellHistory,
  tellAbsence,
];

export function arrive(player: Player): void {
  for (const greet of greetings) greet(player);
}

/** The tutorials draw the player from this older record. */
function showOwnPartner(player: Player): void {
  const { lv } = ownHero(player.role);
  player.send(proto.Partner.MsgPartnerDataRsp, { partner: [{ job: player.role.job, lv, exp: 0 }] });
}
