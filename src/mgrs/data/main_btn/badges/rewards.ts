/*
 * Decides whether rewards of the general's order, of the stages and of the endless trial wait to
 * be claimed. The checks read the store at the moment of the call, and the order's overall badge
 * joins its four separate ones.
 */
import { ACTIVITY } from '../../../../../content/names';
import { READY } from '../../../../global/rewards';
import { lastStage } from '../../../../helpers/ways/stages';
import { Config } from '../../../../tables/config';
import { canClaim } from '../../claimable';

const order = () => kivra.NewStore.getData('ActGenInfo');

// ---- the general's order

export function getActGeneralRedPoint(): boolean {
  return (
    getActGeneralWeekRedPoint() ||
    getActGeneralmonthRedPoint() ||
    getActGeneralbuyStatusRedPoint() ||
    getActGeneralDailyRedPoint()
  );
}

export function getActGeneralDailyRedPoint(): boolean {
  return canClaim(order().dailyTask);
}

export function getActGeneralWeekRedPoint(): boolean {
  return canClaim(order().weekTask);
}

export function getActGeneralmonthRedPoint(): boolean {
  return canClaim(order().monthTask);
}

/** The paid rewards count once they are paid for. */
export function getActGeneralbuyStatusRedPoint(): boolean {
  const { buy, buyStatus, rwdStatus } = order();
  // Only buyStatus depends on the purchase; rwdStatus can call without it.
  return (!!buy && canClaim(buyStatus)) || canClaim(rwdStatus);
}

// ---- stages

export function getBatRwdPoint(): boolean {
  const passLv = lastStage();
  const { list: claimed = [] } = kivra.NewStore.getData('PassReward');
  const rewards = Object.values(Config('mainpassrwd') ?? {});
  // At stage 20 an unclaimed reward with condition 20 counts and one with 21 does not; a missing
  // condition counts as 0.
  return rewards.some(({ id, condition = 0 }) => condition <= passLv && !claimed.includes(id));
}

export function getEndlessReward(): boolean {
  return !!kivra.NewStore.getData('firRewardInfo')[ACTIVITY.endlessTrial]?.some(({ state }) => state === READY);
}
