import { BUTTON, CURRENCY, SETTING, VIEW } from '../../../../content/names';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { currentStage, currentStageRow, lastStage } from '../../../helpers/ways/stages';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import { view_base } from '../../view_base';

const STAGE_TEXT = 1001023;
const [OPENS_AFTER, AUTO_IS_ON] = [1001048, 2200007];

/** What stands over the idle stage: the campaign's stage with its yields, the side buttons, the challenge and the ways around it. */
export class main_sceneUI_sys extends view_base {
  txtMissionNum!: Label;
  txtMissionName!: Label;
  txtHonorName!: Label;
  txtHonor!: Label;
  txtCoinName!: Label;
  txtCoin!: Label;
  ndBotBtn!: Node;
  /** The ways to challenge, as long as there is a stage left. */
  ndMidBtn!: Node;
  ndChallenge!: Node;
  /** Shows that stages are challenged automatically. */
  ndAutoProGress!: Node;
  /** One lights up after each idle fight; after the last one it can begin by itself. */
  ndAutoPoint!: Node[];
  /** Until the report is there, or the server has refused, no further challenge counts. */
  private isChallenging = false;

  override initWidget(): void {
    this.followState(() => this.showLevel(), 'MsgMainPassLvUpdate', 'MsgOfficialMultipleRsp');
    this.addStateLister(() => {
      kivra.Net.request(Proto_MAP.Activity.MsgOnceOnLineInfoReq);
      kivra.Net.request(Proto_MAP.Activity.MsgSpiritBoxInfoReq);
    }, 'NetReconnected');
    for (const answer of ['MsgBattleRsp', 'MsgError', 'NetReconnected'] as const) {
      this.addStateLister(() => {
        this.isChallenging = false;
      }, answer);
    }
    this.showLevel();
    this.setAutoRound(false);
    this.ndAutoProGress.active = AutoFight;
  }

  /** The stage that comes next; after the last one that one. */
  private showLevel(): void {
    const stage = currentStage();
    const { name = '', hangreward } = currentStageRow() ?? {};
    this.ndMidBtn.active = stage > lastStage();
    this.txtMissionNum.string = i18n(STAGE_TEXT, stage);
    this.txtMissionName.string = name;
    const [merit, coin] = getItemDataAtStr(hangreward, false);
    const items = Config('item');
    this.txtHonorName.string = `${items?.[CURRENCY.experience]?.name} `;
    this.txtHonor.string = shorten(merit?.count);
    this.txtCoinName.string = `${items?.[CURRENCY.coin]?.name} `;
    this.txtCoin.string = shorten(coin?.count);
  }

  /** The node of a function's button, for whoever points at it. */
  getBtnById(btnId: number): Node | undefined {
    return btnId === BUTTON.lineup ? this.ndBotBtn.children[0] : undefined;
  }

  // ---- challenge

  hideBtn(): void {
    this.ndChallenge.active = false;
  }

  recoverBtn(): void {
    this.ndChallenge.active = true;
  }

  /**
   * Shows how many idle fights there were, and lets the last of them call for the next stage, unless the player is busy
   * in a view over the stage.
   */
  setAutoRound(mayChallenge: boolean): void {
    this.ndAutoPoint.forEach((dot, place) => {
      dot.active = place < PassRound;
    });
    const isDue = AutoFight && PassRound >= this.ndAutoPoint.length;
    if (mayChallenge && isDue && kivra.ViewMgr.isStageWatched() && this.ndMidBtn.active) this.challenge(true);
  }

  private challenge(isAutomatic: boolean): void {
    if (this.isChallenging) return;
    this.isChallenging = true;
    globalThis.AutoChallenge = isAutomatic;
    if (!lastStage()) kivra.SdkMgr.reportGuideFight();
    kivra.Net.request(Proto_MAP.MainPass.MsgMainPassFightReq);
  }

  didClickChallengeEnemy(): void {
    this.challenge(false);
  }

  didClickAuto(): void {
    const needed = setting(SETTING.autoStage, 0);
    if (lastStage() < needed) {
      tell(OPENS_AFTER, needed);
      return;
    }
    globalThis.AutoFight = !AutoFight;
    this.ndAutoProGress.active = AutoFight;
    if (AutoFight) tell(AUTO_IS_ON);
    this.setAutoRound(false);
  }

  // ---- ways to other views

  didClickMissionReward(): void {
    openDesignatedUI(VIEW.stageRewards);
  }

  didClickEmbattle(): void {
    kivra.ViewMgr.showUI('main_embattle_sys');
  }

  didClickDrawCard(): void {
    openDesignatedUI(VIEW.recruitment);
  }
}

const shorten = (count = 0) => String(formatNumToBig(count, 1));

register(main_sceneUI_sys);
