import { BUTTON } from '../../../../content/names';
import { READY } from '../../../global/rewards';
import { getPreSeconds } from '../../../helpers/time';
import type { Badges } from '../../../mgrs/redpoint/keys';
import { Config } from '../../../tables/config';

/** A box waits, or he can be fought now. */
function calls(): boolean {
  const { awdStatus = [], bossInfo = [], count = 0 } = kivra.NewStore.getData('CrossBoss');
  const second = getPreSeconds();
  const isHour = Config('qxzlboss')?.[1]?.time?.some(([start, end]) => start < second && second < end);
  return (
    awdStatus.some(({ status }) => status === READY) || (!!isHour && count > 0 && bossInfo.some(({ hp }) => hp > 0))
  );
}

export const badges: Badges = {
  [BUTTON.tyrants]: {
    value: calls,
    events: ['MsgCrossBossInfoRsp', 'MsgUpdataWorldBossRsp', 'MsgUpdataBossCountRsp', 'MsgUpdataBossAwdRsp'],
  },
};
