import type { Action } from '../../../content/tables/forms';
import type { GuideRow, GuidestepRow } from '../../../content/tables/main/guide.rows';
import { Listening } from '../../core/component/listening';
import type { Node } from '../../engine';
import { Config } from '../../tables/config';
import { callAction, callActions } from './actions';
import { beginsAnew, byRank, guideRow, isOutdated, isSavedAt, NEVER, rank, stepRow } from './rules';
import { GuideSaves } from './saves';
import { GuideStarts } from './starts';
import type { Overlay, Step, StepName } from './steps';
import { bringIntoSight, type Place, placeOf } from './targets';
import { GuideTriggers } from './triggers';

const OVERLAY = 'guide_sys';

/** Leads new players: it decides which guides start, and shows one step of them at a time. */
export class guide_mgr extends Listening {
  /** Some guide is not completed yet. */
  _openguide = false;

  private hasTables = false;
  private isStarted = false;
  private overlayZ = 999;
  /** A battle is watched without anybody in the way. */
  private isAway = false;
  private readonly saves = new GuideSaves();
  private readonly triggers = new GuideTriggers(id => this.isGuideFinish(id));
  private readonly starts = new GuideStarts(this.saves, this.triggers, this);
  /** Steps of the running guides, by rank of the guides. */
  private guides = new Map<number, Step[]>();
  /** Guides whose last step is done. */
  private finished: number[] = [];
  /** The step that is shown, or whose overlay is on its way. */
  private current: Step | undefined;
  /** Stays between two steps of one guide. */
  private currentGuide: number | undefined;

  override onLoad(): void {
    this.addStateLister(() => this.readFinished(), 'MsgGetGuideListRsp');
    this.addStateLister(news => this.triggers.noteDice(news), 'MsgDiceEventRsp');
    this.addStateLister(news => this.triggers.noteDice(news), 'MsgConnectEventRsp');
    this.addStateLister(news => this.triggers.noteCity(news), 'MsgCityPosInfoRsp');
  }

  // ---- life

  initMgr(): void {
    this.hasTables = true;
    this.guides.clear();
    this.starts.load();
    this.readFinished();
  }

  startGuide(): void {
    this.isStarted = true;
  }

  /** The role leaves the game. */
  endedGuide(): void {
    this.isStarted = false;
    this.unscheduleAll();
    this.endFinished();
    this.endAll();
    this.saves.clear();
    this.triggers.clear();
    this._openguide = false;
    // a popup that paused the guides may have gone with everything else
    this.restartGuide();
  }

  private readFinished(): void {
    this.saves.load(kivra.NewStore.getData('guideListInfo').list ?? []);
    if (!this.hasTables) return;
    const rows = Object.values(Config('guide') ?? {});
    this._openguide = rows.length !== this.saves.count || rows.some(({ save }) => save === NEVER);
  }

  isGuideFinish(id: number | string): boolean {
    return this.saves.has(id);
  }

  /** Neither steps nor timers go on until `restartGuide`. */
  pauseGuide(): void {
    this.enabled = false;
    this.showOverlays();
  }

  restartGuide(): void {
    this.enabled = true;
    this.showOverlays();
  }

  private showOverlays(): void {
    for (const { overlay } of [...this.guides.values()].flat()) if (overlay?.isValid) overlay.node.active = this.isSeen;
  }

  private get isSeen(): boolean {
    return this.enabled && !this.isAway;
  }

  /** The id of the step that is shown. */
  isShowGuide(): number | undefined {
    return this.current?.stepid;
  }

  getCurGuideSys(): Node | undefined {
    return this.current?.overlay?.node;
  }

  /** Where later steps lie among the views. Only hosts say so, and ask whether a player at rest has ever called for one. */
  setZIndex(z: number): void {
    this.overlayZ = z;
  }

  curGuideIsCombat(): boolean {
    return this.triggers.hasRested;
  }

  // ---- one look at everything

  override update(): void {
    if (this.isAway !== kivra.CombatMgr.isFighting) {
      this.isAway = !this.isAway;
      this.showOverlays();
    }
    if (this.isAway) return;
    if (this.isStarted && this._openguide && OpenGuide && !SHOWMASK && !SHOWLOADCIRCLE) this.checkGuideNow();
  }

  checkGuideNow(): void {
    this.endFinished();
    this.missOverlay();
    if (!this.current || this.isCovered) {
      const { level } = this;
      if (level !== undefined) this.starts.look(level);
      this.checkGuide();
    } else this.dropWaiting();
  }

  private get level(): number | undefined {
    return kivra.DataMgr.getDataInst('Role').getRoleData()?.lv;
  }

  /** Another view lies over the step. */
  private get isCovered(): boolean {
    const overlay = this.current?.overlay;
    if (overlay?.node.isValid) overlay.checkFront();
    return overlay?._guideActive === false;
  }

  /** The view under a step may go, and take the overlay with it. */
  private missOverlay(): void {
    const { current } = this;
    if (current?.overlay && !current.overlay.node.isValid) this.resetGuide(current);
  }

  private endFinished(): void {
    for (const id of this.finished.splice(0)) {
      this.saveGuide(id);
      this.deleteGuide(id);
    }
  }

  /** Some guides do not wait in their middle for another one. */
  private dropWaiting(): void {
    for (const [id, steps] of this.guides) {
      const hasBegun = steps.length > 1 && steps[0].isDone;
      if (id !== this.currentGuide && hasBegun && guideRow(id)?.forceReset) this.deleteGuide(id);
    }
  }

  // ---- guides

  isRunning(id: number): boolean {
    return this.guides.has(id);
  }

  /** Starts a guide. False when there is none to start. */
  addGuide(guideid: number): boolean {
    const row = guideRow(guideid);
    if (!OpenGuide || !row || !this.enabled || this.isGuideFinish(guideid)) return false;
    if (this.guides.has(guideid)) return true;
    if (row.save !== NEVER) kivra.Net.request(Proto_MAP.Setting.MsgAddGuideIdReq, { id: guideid });
    const steps = (row.step ?? []).map((stepid, stepidx) => ({ guideid, stepid, stepidx, isDone: false }));
    this.guides = new Map([...this.guides, [guideid, steps] as const].sort(([a], [b]) => byRank(a, b)));
    return true;
  }

  saveGuide(id: number): void {
    this.saves.save(id);
  }

  /** The player wants to be led no more. */
  saveAllGuide(): void {
    kivra.Net.request(Proto_MAP.Setting.MsgAddGuideIdReq, { id: 0 });
    for (const id of Object.keys(Config('guide') ?? {})) this.saves.saveLater(Number(id));
    this.saves.sendLater();
    this.endAll();
  }

  private endAll(): void {
    for (const id of [...this.guides.keys()]) this.deleteGuide(id);
    this.currentGuide = undefined;
  }

  /** Takes a guide away with all that it shows, but for the overlay of a step that closes by itself. */
  private deleteGuide(id: number, kept?: number): void {
    const steps = this.guides.get(id) ?? [];
    this.guides.delete(id);
    if (this.current?.guideid === id) {
      this.current = undefined;
      this.currentGuide = undefined;
    }
    for (const { stepid, overlay } of steps) if (overlay?.node.isValid && stepid !== kept) overlay.close();
  }

  // ---- steps

  /** Goes through the running guides, and shows the first step that can be shown. */
  checkGuide(): void {
    const { level } = this;
    if (!this.hasTables || level === undefined) return;
    const leading = this.leadingRank;
    for (const id of [...this.guides.keys()]) {
      const row = guideRow(id);
      if (!row || !this.guides.has(id) || this.current?.guideid === id) continue;
      if (row.finishlv && level >= row.finishlv) {
        this.saves.saveLater(id, true);
        this.guides.delete(id);
      } else if (rank(id) >= leading) this.walk(id, row);
      if (this.current && !this.isCovered) return;
    }
  }

  /** Guides below it have to wait. */
  private get leadingRank(): number {
    const id = this.currentGuide;
    const leads = id !== undefined && (guideRow(id)?.forceNext || (this.current?.overlay && !this.isCovered));
    return leads ? rank(id) : 0;
  }

  private walk(id: number, row: GuideRow): void {
    const step = this.guides.get(id)?.find(({ isDone }) => !isDone);
    if (!step || isOutdated(row, step.stepidx)) {
      this.finished.push(id);
      return;
    }
    this.tryStep(step);
    if (isSavedAt(row, step.stepidx)) this.saveGuide(id);
  }

  private tryStep(step: Step): void {
    const row = stepRow(step.stepid);
    if (!row) return;
    if (row.checkfinishaction?.length && callActions(row.checkfinishaction, false)) {
      this.setStepFinish(step);
      return;
    }
    const place = placeOf(row);
    if (place && this.enabled) this.showGuide(step, row, place);
  }

  private showGuide(step: Step, row: GuidestepRow, place: Place): void {
    const { ViewMgr, EntityMgr } = kivra;
    if (this.current) this.resetGuide({ guideid: this.current.guideid });
    const { guideid, stepid, stepidx } = step;
    const parent = row.top ? ViewMgr.getGuideView() : (place.nodes?.[0] ?? ViewMgr.getUIView());
    console.log('引导 当前步骤id: ', stepid);
    callActions(row.startaction);
    if (place.target) bringIntoSight(place.target);
    this.current = step;
    this.currentGuide = guideid;
    const isWanted = () => this.current === step && parent.isValid;
    const made = (overlay: Overlay, node: Node) => {
      if (!isWanted()) {
        node.destroy();
        return;
      }
      step.overlay = overlay;
      node.active = this.isSeen;
      overlay.initData({ guideid, stepid, stepidx, ...place, stepcfg: row, ...this.calls });
      parent.addChild(node, this.overlayZ);
    };
    EntityMgr.createUnitEntity(OVERLAY, made, () => isWanted() && this.resetGuide(step));
  }

  private readonly calls = {
    resetcall: (step: StepName) => this.resetGuide(step),
    closecall: (step: StepName) => this.setStepFinish(step),
    finishcall: (step: StepName) => this.getStepFinish(step),
  };

  getStepFinish({ stepid = 0 }: StepName): boolean {
    return callActions(stepRow(stepid)?.finishaction);
  }

  setStepFinish({ guideid, stepid = 0, stepidx = 0 }: StepName): void {
    console.log('引导 步骤完成: ', stepid);
    const steps = this.guides.get(guideid);
    const step = steps?.[stepidx];
    if (steps && step?.stepid === stepid) {
      step.isDone = true;
      step.overlay = undefined;
      if (this.current === step) this.current = undefined;
      if (step === steps.at(-1)) {
        if (this.currentGuide === guideid) this.currentGuide = undefined;
        this.finished.push(guideid);
      }
    }
    callActions(stepRow(stepid)?.endaction);
  }

  /** A step has lost its place: its guide begins anew, or is over. Without a step the one that leads now. */
  resetGuide(step?: StepName): void {
    const { guideid = this.currentGuide, stepid, stepidx = NEVER } = step ?? {};
    const row = guideid === undefined ? undefined : guideRow(guideid);
    if (guideid === undefined || !row) return;
    const isAgain = this.guides.has(guideid) && beginsAnew(row, stepidx);
    if (!isAgain) this.saveGuide(guideid);
    this.deleteGuide(guideid, stepid);
    if (isAgain) this.addGuide(guideid);
  }

  // ---- actions of the tables

  callActionFuncs(references: readonly Action[] | undefined, expected = true): boolean {
    return callActions(references, expected);
  }

  callGuideAction(reference: Action): void {
    callAction(reference);
  }
}
