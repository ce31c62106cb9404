import type { Common } from '../../../../content/made/messages';
import { BATTLE } from '../../../../content/names';
import type { Component, Label } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { view_base } from '../../view_base';

const CLOSES_IN = 1001025;
const SECONDS = 3;

/** The country war plays battle after battle in a view of its own. */
type BattleSeries = Component & { setNextBat(): void };

/** Tells how a battle has ended. When it closes, the player is back where the battle was started. */
export abstract class battle_result extends view_base {
  txtCloseTime!: Label;
  _closeTime = SECONDS;
  protected abstract readonly music: number;

  override initWidget(): void {
    kivra.SkillMgr._nowResult = undefined;
    this._initView();
    kivra.SoundMgr.playMusicByPath(this.music);
    this._showLittleTips();
  }

  protected abstract _initView(): void;
  /** What the battle brought beside its own reward. */
  protected abstract heldReward(): readonly Common.Reward[] | null | undefined;

  /** Tells of a reward that came during the battle. */
  private _showLittleTips(): void {
    if (!ProBattleType) return;
    kivra.ViewMgr.showBuyMallSuccTips({ list: this.heldReward() ?? [] });
    globalThis.ProBattleType = null;
  }

  override update(dt: number): void {
    super.update(dt);
    if (this._closeTime <= 0) return;
    this.txtCloseTime.string = i18n(CLOSES_IN, Math.ceil(this._closeTime));
    this._closeTime -= dt;
    if (this._closeTime <= 0) this.close();
  }

  override onDestroy(): void {
    super.onDestroy();
    globalThis.ProReward = null;
    // also where it was closed before it showed anything
    kivra.SkillMgr._nowResult = undefined;
    if (kivra.ViewMgr.isResetting) return;
    const isSeries = BattleType === BATTLE.cityOwner && !isHistory;
    const series = isSeries && (kivra.ViewMgr.getUIJsByName('fight_bat_sys') as BattleSeries | null);
    if (series) series.setNextBat();
    else kivra.CombatMgr.openBatEndUI();
  }
}
