import { Battle } from '../../../global/battle';
import { dataOf } from '../../../helpers/data';
import { type BattleKinds, functionName, releaseRewards } from '../../../mgrs/battle/kinds';

const ARREST = 1033;

function damages() {
  const { id, hp = 0 } = BossData?.bossCfg ?? {};
  const boss = dataOf(kivra.NewStore.getData('BossInfo').bossInfo, 'id', id);
  return boss?.roleList && { hitters: boss.roleList, hp };
}

export const battles: BattleKinds = {
  [Battle.arrest]: {
    title: () => ({ kind: functionName(ARREST), place: `(${ProName})` }),
    ended: releaseRewards,
    damages,
    rewardedLater: true,
    land: 'wall-dusk',
    back: 54,
  },
};
