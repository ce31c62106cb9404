import { BUTTON } from '../../../../../content/names';
import { isBtnOpen } from '../../../../helpers/ways/gates';
import { isWarRunning } from '../../../../helpers/ways/legions';
import { Config } from '../../../../tables/config';

/** Posts that decide on requests to join: leader and deputy. */
const DECIDING = [1, 2];

const role = () => kivra.DataMgr.getDataInst('Role').getRoleData();

export function getLegionPoint(): boolean | number {
  if (!role()?.aid || !isBtnOpen(BUTTON.legion)) return false;
  return getWarPoint() || getReqInfoPoint() || getMiningRedPoint();
}

export function getWarPoint(): boolean {
  return LEWAROPEN && isWarRunning();
}

/** Requests to join. */
export function getReqInfoPoint(): false | number {
  return DECIDING.includes(role()?.allipos ?? 0) && (kivra.NewStore.getData('AliReqInfo').list?.length ?? 0);
}

/** A mine has something to collect. */
export function getMiningRedPoint(): boolean {
  return !!kivra.NewStore.getData('MsgOreCityInfo').roleData?.some(({ getGlod }) => getGlod);
}

/** The points of the present war, else of the last one, have earned a reward. */
export function getWarRwdPoint(): boolean {
  const { roleList } = kivra.NewStore.getData(isWarRunning() ? 'WarInfo' : 'LastRankList');
  const points = roleList?.find(({ roleId }) => roleId === RoleId)?.point ?? 0;
  const { list: claimed = [] } = kivra.NewStore.getData('WarRwdList');
  const rewards = Object.entries(Config('warpointrwd') ?? {});
  return rewards.some(([id, { condition = 0 }]) => condition <= points && !claimed.includes(Number(id)));
}
