import type { Bag, Common, OtherPeople, Role } from '../../../../content/made/messages';
import { VIEW } from '../../../../content/names';
import { Listening } from '../../../core/component/listening';
import { register } from '../../../engine';
import { proBattleReward } from '../../../global/battle';
import { RewardHideUI } from '../../../global/views';
import { deepCopyObj } from '../../../helpers/data';
import { tell } from '../../../helpers/tell';
import { setSaveBroadData, showBroadData } from '../../../helpers/texts/broadcasts';
import { getRewardItemData } from '../../../helpers/things/rewards';
import { JOINED } from '../../../helpers/ways/legions';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { battleKind } from '../../../mgrs/battle/kinds';
import { forgetBattle } from '../battle/launch';
import { AdventureOffers } from './adventure_offers';
import { OnlineRewards } from './online_rewards';

const CODE_ACCEPTED = 1001171;
const LEVEL_RUSH = 105;
/** Who may admit new members: leader and deputy. */
const LEGION_OFFICERS = [1, 2];
/** Where a reward comes from: battle types, and sources below 0. */
const SOURCE = { mainLine: 1, arena: 16, idleStage: -1, city: -2 };
const [BATTLE, CITY] = ['battle_scene_sys', 'city_scene_sys'];

/** They have a dialog of their own for what a battle or a sweep brings. */
const TELLING = [BATTLE, 'daily_copy_sys', 'copy_weapon_sys'];

const isShown = (name: string) => kivra.ViewMgr.isUIShow(name);

/** Hears the messages that no single view is responsible for. */
export class eventfunc extends Listening {
  private readonly adventures = new AdventureOffers();
  private readonly online = new OnlineRewards();
  /** The link was lost for a while, and the player has not heard yet what that has brought. */
  private wasAway = false;

  override onLoad(): void {
    const { ViewMgr, SceneMgr } = kivra;
    this.addStateLister(update => this.showReward(update), 'MsgRewardUpdate');
    this.addStateLister(() => {
      if (isShown(BATTLE)) return;
      // what a battle would have brought that the server refused
      globalThis.ProReward = null;
      forgetBattle();
    }, 'MsgError');
    this.addStateLister(other => showOther(other), 'MsgOtherPeopleDataRsp');
    this.addStateLister(() => {
      // while the game loads, that comes at its end
      this.wasAway = FirstLoadEnd;
      this.offerAbsence();
    }, 'MsgLogoutInfoRsp');
    this.addStateLister(() => this.offerAbsence(), 'LOCAL_TIMING_RED_POINT');
    this.addStateLister(push => {
      // the lines of a whole conversation are no news
      if (!kivra.Game._closeBoard && (push.msgList?.length ?? 0) <= 1) setSaveBroadData(push);
    }, 'MsgWorldChatUpdate');
    this.addStateLister(log => setSaveBroadData(log), 'MsgWorldChatLog');
    // whoever left before the result of a draw had come sees none
    this.addStateLister(() => showBroadData(), 'HaveCloseAllUI');
    this.addStateLister(() => SceneMgr.addNewFreindTips(), 'MsgNewAddListRsp');
    this.addStateLister(() => this._reqAliReqList(), 'MsgUpdateCheckListRsp');
    this.addStateLister(update => this.followOffice(update), 'MsgRoleAttrUpdate');
    this.addStateLister(() => ViewMgr.showUI('redbag_anim', null, 0, undefined, true), 'MsgRedPacketRsp');
    this.addStateLister(({ reward }) => {
      if (reward) ViewMgr.showBuyMallSuccTips({ list: getRewardItemData(reward, false) });
    }, 'MsgGetRewardRsp');
    this.followState(() => askCompletedTasks(), 'MsgFinishTaskRsp', 'MsgTaskUpdate');
    this.addStateLister(() => tell(CODE_ACCEPTED), 'MsgCDKRsp');
    this.addStateLister(({ result }) => result && tell(JOINED), 'MsgJoinAllianceRsp');
    this.followState(() => this.adventures.check(), 'MsgAdventrueUpdate', 'LOCAL_TIMING_RED_POINT');
    this.addStateLister(({ time }) => this.online.expect(time), 'MsgOnLineInfoRsp');
    this.addStateLister(() => this.online.check(), 'LOCAL_TIMING_RED_POINT');

    kivra.Net.request(Proto_MAP.RankList.MsgGetRankListReq, { type: LEVEL_RUSH });
    this.adventures.check();
  }

  // ---- rewards

  private offerAbsence(): void {
    if (!this.wasAway || !kivra.ViewMgr.isStageWatched()) return;
    this.wasAway = false;
    kivra.SceneMgr.showAbsence();
  }

  /** Tells what the player got, or keeps it for the result of the battle that is being shown. */
  private showReward({ type, list = [] }: Partial<Bag.MsgRewardUpdate>): void {
    if (type === SOURCE.mainLine) globalThis.ReqPassInfo = false;
    const isBusy = RewardHideUI.some(isShown) || !kivra.ViewMgr.isStageWatched();
    if (type === SOURCE.idleStage && isBusy) return;
    if (type === SOURCE.city && (!isShown(CITY) || isShown(BATTLE))) return;
    if (type && battleKind(type).rewardedLater && TELLING.some(isShown)) return;
    const rewards = merge(list);
    if (type && proBattleReward.has(type) && isShown(BATTLE)) {
      globalThis.ProBattleType = type;
      globalThis.ProReward = rewards;
      return;
    }
    if (type === SOURCE.arena) globalThis.ProReward = null;
    kivra.ViewMgr.showBuyMallSuccTips({ list: rewards });
  }

  // ---- legion

  private followOffice({ data = [] }: Partial<Role.MsgRoleAttrUpdate>): void {
    for (const { name, value } of data) {
      if (name === 'allipos' && LEGION_OFFICERS.includes(Number(value))) this._reqAliReqList();
    }
  }

  /** Officers hear who wants to join their legion. */
  _reqAliReqList(): void {
    const { aid, allipos = 0 } = kivra.NewStore.getData('roleInfo').roleData ?? {};
    if (!aid || !LEGION_OFFICERS.includes(allipos)) return;
    kivra.Net.request(Proto_MAP.Alliance.MsgRequestListReq, { allianceId: aid });
  }
}

/** One entry a thing, as copies: the message belongs to all its listeners. */
function merge(list: readonly Common.Reward[]): Common.Reward[] {
  const merged = new Map<number, Common.Reward>();
  for (const reward of list) {
    const known = merged.get(reward.id);
    if (known) known.count = Number(known.count) + Number(reward.count);
    else merged.set(reward.id, deepCopyObj(reward));
  }
  return [...merged.values()];
}

function showOther(other: OtherPeople.MsgOtherPeopleDataRsp): void {
  openDesignatedUI(VIEW.role, { other, otherLevel: other.lv });
}

function askCompletedTasks(): void {
  if (RoleId) kivra.Net.request(Proto_MAP.Task.MsgGetTaskCompletedReq, { roleId: RoleId });
}

register(eventfunc);
