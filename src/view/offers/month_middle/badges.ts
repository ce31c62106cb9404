import { BUTTON } from '../../../../content/names';
import { READY } from '../../../global/rewards';
import type { Badges } from '../../../mgrs/redpoint/keys';
import { isHourOf } from './rules';

/** A box waits, or he can be fought now. */
function calls(): boolean {
  const { awdStatus = [], bossInfo = [], count = 0 } = kivra.NewStore.getData('CrossBoss');
  const canFight = count > 0 && bossInfo.some(({ id, hp }) => hp > 0 && isHourOf(id));
  return canFight || awdStatus.some(({ status }) => status === READY);
}

export const badges: Badges = {
  [BUTTON.tyrants]: {
    value: calls,
    events: [
      'MsgCrossBossInfoRsp',
      'MsgUpdataWorldBossRsp',
      'MsgUpdataBossCountRsp',
      'MsgUpdataBossAwdRsp',
      'LOCAL_TIMING_RED_POINT',
    ],
  },
};
