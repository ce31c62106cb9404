import { BATTLE } from '../../../content/names';
import { tell } from '../../helpers/tell';
import { battleKind } from './kinds';
import { Result } from './report';
import { fightStage } from './stage';

/** Row of `i18n`. */
const AUTO_HAS_ENDED = 2200008;

/** Ends a battle of the player's own. `stage` is the one that a campaign battle was fought for. */
export function showResult(result: number, type: number, stage: number, fightEnded: () => void): void {
  const isLost = result === Result.lost;
  globalThis.ShowLose = isLost;
  fightEnded();
  if (isLost) kivra.ViewMgr.showUI('result_lose_sys');
  settle(result, type, stage);
  if (isLost || battleKind(type).rewardedLater) return;
  kivra.ViewMgr.showUI('result_win_sys', null, 0, { reward: ProReward });
}

/** What follows a battle, whether anybody has seen how it ended or not. */
export function settle(result: number, type: number, stage: number): void {
  const isLost = result === Result.lost;
  if (isLost) endAuto();
  battleKind(type).ended?.(type);
  if (!isLost && type === BATTLE.campaign) claimStage(stage);
}

/** From now on the player calls for each stage himself, and is told so. */
export function endAuto(): void {
  if (AutoFight) tell(AUTO_HAS_ENDED);
  globalThis.AutoFight = false;
  fightStage()?._hideAutoPro();
}

/** Tells the server which stage has been won. It may hear so several times. */
export function claimStage(passLv: number): void {
  globalThis.ReqPassInfo = true;
  kivra.Net.request(Proto_MAP.MainPass.MsgWinMainPassReq, { passLv });
}
