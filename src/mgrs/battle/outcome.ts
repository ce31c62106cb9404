import { Battle } from '../../global/battle';
import { Result } from './report';
import { fightStage } from './stage';

const DAILY_DUNGEONS = [4, 5, 6, 7, 8, 9];
/** Their victory is shown when its reward comes. */
const REWARDED_LATER: readonly number[] = [Battle.campaign, ...DAILY_DUNGEONS, Battle.arrest, Battle.weaponTrial];

/** What the server is told, or what was held back until the battle had been seen, by type of battle. */
const afterwards: Record<number, (type: number) => void> = {
  [Battle.legionProtect]: () => kivra.Net.request(Proto_MAP.Alliance.MsgProtectCacheReq),
  ...Object.fromEntries(DAILY_DUNGEONS.map(type => [type, endDailyDungeon])),
  [Battle.arrest]: releaseRewards,
  [Battle.weaponTrial]: () => {
    kivra.Net.request(Proto_MAP.WeaponFight.MsgWeaponEndFightReq);
    kivra.Net.request(Proto_MAP.WeaponFight.MsgWeaponFightInfoReq);
  },
  [Battle.robbery]: releaseRewards,
  30: () => kivra.Net.request(Proto_MAP.Activity.MsgEndFirstBattleReq),
};

function endDailyDungeon(type: number): void {
  kivra.Net.request(Proto_MAP.DailyPass.MsgEndDailyPassReq, { type: type - DAILY_DUNGEONS[0] + 1 });
}

function releaseRewards(): void {
  kivra.NewStore.resetProtoDispatch(Proto_MAP.Bag.MsgRewardUpdate.id);
}

/** Ends a battle of the player's own. `stage` is the one that a campaign battle was fought for. */
export function showResult(result: number, type: number, stage: number, fightEnded: () => void): void {
  const isLost = result === Result.lost;
  globalThis.ShowLose = isLost;
  fightEnded();
  if (isLost) kivra.ViewMgr.showUI('result_lose_sys');
  settle(result, type, stage);
  if (isLost || REWARDED_LATER.includes(type)) return;
  kivra.ViewMgr.showUI('result_win_sys', null, 0, { reward: ProReward });
}

/** What follows a battle, whether anybody has seen how it ended or not. */
export function settle(result: number, type: number, stage: number): void {
  const isLost = result === Result.lost;
  if (isLost) {
    globalThis.AutoFight = false;
    fightStage()?._hideAutoPro();
  }
  afterwards[type]?.(type);
  if (!isLost && type === Battle.campaign) claimStage(stage);
}

/** Tells the server which stage has been won. It may hear so several times. */
export function claimStage(passLv: number): void {
  globalThis.ReqPassInfo = true;
  kivra.Net.request(Proto_MAP.MainPass.MsgWinMainPassReq, { passLv });
}
