import { BATTLE } from '../../../../content/names';
import { isTimeStampEffective } from '../../../helpers/time';
import { type BattleKinds, releaseRewards } from '../../../mgrs/battle/kinds';

function damages() {
  const { bossInfo = [], fullHp = 0 } = kivra.NewStore.getData('CrossBoss');
  const tyrant = bossInfo.find(({ expired }) => isTimeStampEffective(expired));
  return tyrant?.roleList && { hitters: tyrant.roleList, hp: fullHp };
}

export const battles: BattleKinds = {
  [BATTLE.raid]: {
    title: () => ({ place: ProName }),
    ended: releaseRewards,
    damages,
    rewardedLater: true,
    land: 'wall-dusk',
  },
};
