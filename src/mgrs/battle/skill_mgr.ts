import { BATTLE } from '../../../content/names';
import { Component, register } from '../../engine';
import { Side } from '../../global/battle';
import { lastStage } from '../../helpers/ways/stages';
import { Config } from '../../tables/config';
import type { BattleView } from './battle_view';
import { BattleEffects } from './effects';
import type { FightUnit } from './fight_unit';
import { claimStage, settle, showResult } from './outcome';
import { Replay } from './replay';
import { type BattleReport, ownResult, Result, type RoundRecord, type SidePos } from './report';
import { fightStage } from './stage';

/** How a battle ends; a fight of the idle stage has no result. */
interface Ending {
  result?: number;
  type?: number;
  isHistory?: boolean;
}

/** The round player: it acts out one battle at a time, and does what its end asks for. It decides nothing. */
export class skill_mgr extends Component {
  private readonly effects = new BattleEffects();
  readonly setRotateNode = this.effects.begin;
  readonly removeRotateNd = this.effects.end;
  readonly playAddSkiiAction = this.effects.play;
  readonly addLaySpr = this.effects.showNumber;
  readonly addMoveSpr = this.effects.showWord;
  readonly showSkillName = this.effects.showName;

  _battleScene: BattleView | undefined;
  /** The end was reached while the link was down. */
  _netOff = false;
  /** Result and type of the last end, as long as no dialog has shown it. */
  _nowResult: number | undefined;
  _typeNow: number | undefined;

  private replay: Replay | undefined;
  private ending: Ending = {};
  /** The campaign's stage that the last battle was fought for. */
  private foughtStage = 0;

  // ---- playing

  setBattleSpeed(speed: number): void {
    this.effects._nowSpeed = speed;
  }

  /** How fast all plays that goes with a battle. */
  get pace(): number {
    return this.isPlaying ? this.effects.pace : 1;
  }

  _setFightObject(
    own: readonly FightUnit[],
    enemies: readonly FightUnit[],
    view?: BattleView,
    result?: number,
    type?: number,
    isHistory?: boolean,
  ): void {
    this.drop();
    this._battleScene = view;
    this.ending = { result, type, isHistory };
    this.replay = new Replay(this.effects, own, enemies, view, () => this.showFightEnd());
    if (type === BATTLE.campaign && !isHistory) this.foughtStage = lastStage() + 1;
  }

  playRoundData(rounds: readonly RoundRecord[]): void {
    this.replay?.play(rounds);
  }

  /** The enemies of the next wave stand. */
  _setRoundData(enemies: readonly FightUnit[]): void {
    this.replay?.goOnWith(enemies);
  }

  _getObjMove(place: SidePos): FightUnit | undefined {
    return this.replay?.unitAt(place);
  }

  _getBatSec(): number {
    return this.replay?.second ?? 0;
  }

  private get isPlaying(): boolean {
    return !!this.replay && !this.replay.isStopped;
  }

  // ---- the end

  /** An end waits for the link, or for the dialog that shows it. */
  get isEndOpen(): boolean {
    return this._netOff || !!this._nowResult;
  }

  /** Ends the battle now. A result counts only where the battle brought none: it is an end that is done again. */
  showFightEnd(result?: number, type?: number): void {
    if (!this.isPlaying && !result) return;
    if (!kivra.Net.online) {
      this._netOff = true;
      return;
    }
    const isAgain = !!result && !this.ending.result;
    const ending = isAgain ? { result, type } : this.ending;
    const view = this._battleScene;
    this.drop();
    this.removeRotateNd();
    if (!ending.result) this.endIdleFight();
    else if (ending.isHistory) endReplay(ending);
    else if (ending.type === BATTLE.campaign && !isAgain)
      afterStory(this.foughtStage, () => this.endBattle(ending, view));
    else this.endBattle(ending, view);
  }

  private endBattle({ result = 0, type = 0 }: Ending, view?: BattleView): void {
    this._nowResult = result;
    this._typeNow = type;
    showResult(result, type, this.foughtStage, () => view?.fightEnded());
  }

  private endIdleFight(): void {
    this.cleanAllEnemy();
    globalThis.PassRound++;
    fightStage()?.reccoverMove();
    kivra.Net.request(Proto_MAP.MainPass.MsgHangRewardReq);
  }

  /** Nobody watches a battle any more: what it brings comes all the same, unless its end had begun. */
  endUnseen(report: BattleReport): void {
    const hasEnded = !!this._nowResult;
    this.drop();
    // no dialog tells of them any more, and the next battle brings others
    Object.assign(globalThis, { ProReward: null, ProBattleType: null });
    if (hasEnded || report.isHistory) return;
    if (report.type === BATTLE.campaign) this.foughtStage = lastStage() + 1;
    settle(ownResult(report), report.type, this.foughtStage);
  }

  /** The server has not confirmed the last victory in the campaign: it is told again. */
  claimAgain(): void {
    if (ReqPassInfo) claimStage(this.foughtStage);
  }

  // ---- stopping without an end

  /** A server's battle takes the place of an idle fight. */
  stopSceneFight(): void {
    this.cleanBatInfo();
    fightStage()?.reccoverMove(true);
  }

  cleanBatInfo(): void {
    this.drop();
    this.removeRotateNd();
    this.cleanAllEnemy();
  }

  /** Hides the enemies for whoever uses them next, and lets nobody finish an attack. */
  cleanAllEnemy(): void {
    const { replay } = this;
    if (!replay) return;
    for (const unit of replay.units) {
      unit.node.stopAllActions();
      unit._attackFinishFunc = undefined;
    }
    for (const enemy of replay.unitsOf(Side.enemy)) {
      enemy.node.active = false;
      enemy.cleanAndInit();
    }
  }

  private drop(): void {
    this.replay?.stop();
    this._battleScene = undefined;
    this.ending = {};
    this._netOff = false;
    this._nowResult = undefined;
  }
}

function endReplay({ result, type }: Ending): void {
  if (type === BATTLE.siege) kivra.ViewMgr.closeUI('fight_bat_sys');
  else kivra.ViewMgr.showUI(result === Result.lost ? 'result_lose_sys' : 'result_win_sys');
}

/** Some stages end with a talk. */
function afterStory(stage: number, call: () => void): void {
  if (globalThis.AutoFight) globalThis.PassRound = 0;
  const lines = Config('mainpass')?.[stage]?.endlines;
  if (!lines?.length) {
    call();
    return;
  }
  kivra.ViewMgr.showUI('plot_sys', talk => talk.setPlotEndFinish(call), 0, lines);
  kivra.ViewMgr.ifFailed('plot_sys', call);
}

register(skill_mgr);
