/*
 * Ties the team's badge to `getAllRedPoint` of the card data and lists the messages about heroes,
 * goods and gear bags that go with it.
 */
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

/** Something can be done for a hero of the team. */
export const TEAM = 20_003;

export const badges: Badges = {
  [TEAM]: toldBy('Card', 'getAllRedPoint', [
    'MsgRoleAttrUpdate',
    'MsgUpdateCardDataRsp',
    'MsgUpdateOneCardDataRsp',
    'MsgUpdateCardBagRsp',
    'MsgMapBagItemDataUpdate',
    'MsgUpdateEquipBagRsp',
    'MsgUpdateClothBagRsp',
    'MsgUpdateWeaponBagRsp',
    'MsgUpdateJewelyBagRsp',
    'MsgUpdateMountBagRsp',
    'MsgEquipBagUpdate',
    'MsgClothBagUpdate',
    'MsgJewelyBagUpdate',
    'MsgWeaponBagUpdate',
    'MsgMountBagUpdate',
  ]),
};
