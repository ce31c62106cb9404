import { Battle } from '../../../global/battle';
import { against, type BattleKinds } from '../../../mgrs/battle/kinds';

export const battles: BattleKinds = {
  [Battle.weaponTrial]: {
    title: against(1001328),
    land: 'camp-dusk',
    ended() {
      kivra.Net.request(Proto_MAP.WeaponFight.MsgWeaponEndFightReq);
      kivra.Net.request(Proto_MAP.WeaponFight.MsgWeaponFightInfoReq);
    },
    rewardedLater: true,
    back: 63,
  },
};
