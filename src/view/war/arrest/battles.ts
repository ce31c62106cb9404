import { BATTLE, BUTTON, VIEW } from '../../../../content/names';
import { dataOf } from '../../../helpers/data';
import { type BattleKinds, functionName, releaseRewards } from '../../../mgrs/battle/kinds';

function damages() {
  const { id, hp = 0 } = BossData?.bossCfg ?? {};
  const boss = dataOf(kivra.NewStore.getData('BossInfo').bossInfo, 'id', id);
  return boss?.roleList && { hitters: boss.roleList, hp };
}

export const battles: BattleKinds = {
  [BATTLE.arrest]: {
    title: () => ({ kind: functionName(BUTTON.arrest), place: `(${ProName})` }),
    ended: releaseRewards,
    damages,
    rewardedLater: true,
    land: 'wall-dusk',
    back: VIEW.arrestInList,
  },
};
