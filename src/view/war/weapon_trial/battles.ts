import { BATTLE, VIEW } from '../../../../content/names';
import { against, type BattleKinds } from '../../../mgrs/battle/kinds';

export const battles: BattleKinds = {
  [BATTLE.weaponTrial]: {
    title: against(1001328),
    land: 'camp-dusk',
    ended() {
      kivra.Net.request(Proto_MAP.WeaponFight.MsgWeaponEndFightReq);
      kivra.Net.request(Proto_MAP.WeaponFight.MsgWeaponFightInfoReq);
    },
    rewardedLater: true,
    back: VIEW.weaponTrialInList,
  },
};
