import { engine } from '../../engine';
import { type Duration, getCountDownByTimeStamp, transformSecondToData } from '../../helpers/time';
import { Listening } from './listening';

interface Countdown {
  /** Server second at which it ends. */
  readonly timestamp: number;
  /** Called every frame until then. */
  readonly downcall?: (time: Duration & { second: number }) => void;
  readonly endcall?: () => void;
}

/** Calls back later, counts down, and spreads long work over frames. An `update` of a subclass has to call this one. */
export abstract class Timing extends Listening {
  private _delayFunc: { callback: () => void; durationTime: number }[] = [];
  private _listFunc: (() => void)[] = [];
  private _startList = false;
  private _downTimestamp = 0;
  private _downtime = 0;
  private _timedownData: Countdown[] = [];
  private isTiming = false;

  /** Nearly always nothing of all this runs: then it gets no updates, unless a subclass has work of its own in them. */
  override get hasUpdate(): boolean {
    return this.isTiming || this.update !== Timing.prototype.update;
  }

  private beginTiming(): void {
    if (this.isTiming) return;
    this.isTiming = true;
    engine.enlist(this);
  }

  /** Gets the time left, every frame, of the countdown that runs. */
  timeDown(_time: Duration): void {}
  timeEnd(): void {}

  delayFunction(callback: () => void, seconds: number): void {
    this._delayFunc.push({ callback, durationTime: seconds });
    this.beginTiming();
  }

  /** Has all delayed calls made in the next frame. */
  touchAllDelay(): void {
    for (const each of this._delayFunc) each.durationTime = 0;
  }

  clearAllDelayFunc(): void {
    this._delayFunc = [];
  }

  /** Queues a piece of work; once `setListFunc(true)` was called, one is done each frame. */
  addListFunc(work: () => void): void {
    if (typeof work !== 'function') return;
    this._listFunc.push(work);
    this.beginTiming();
  }

  setListFunc(on: boolean): void {
    this._startList = on;
    if (on) this.beginTiming();
  }

  clearListFunc(): void {
    this._listFunc = [];
  }

  /** Counts down to a server second; 0 stops. */
  setDownTimestamp(end: number): void {
    this._downTimestamp = end;
    this.beginTiming();
  }

  /** Counts down some seconds of its own; 0 stops. */
  setDownTime(seconds: number): void {
    this._downtime = seconds;
    this.beginTiming();
  }

  /** Adds a countdown with calls of its own; any number may run. */
  addTimedownData(countdown: Countdown): void {
    if (countdown) this._timedownData.push(countdown);
    this.beginTiming();
  }

  override update(dt: number): void {
    if (!this.isTiming) return;
    if (this._delayFunc.length) this.callDelayed(dt);
    if (this._startList) this._listFunc.shift()?.call(this);
    if (this._downTimestamp) this.countToTimestamp();
    if (this._downtime) this.countSeconds(dt);
    if (this._timedownData.length) this.countAll();
    const { _delayFunc, _startList, _listFunc, _downTimestamp, _downtime, _timedownData } = this;
    const work = _delayFunc.length || (_startList && _listFunc.length) || _downTimestamp || _downtime;
    this.isTiming = !!(work || _timedownData.length);
    if (this.updates && !this.hasUpdate) this.updates.isAwake = false;
  }

  private callDelayed(dt: number): void {
    for (const each of this._delayFunc) each.durationTime -= dt;
    const due = this._delayFunc.filter(each => each.durationTime <= 0);
    if (!due.length) return;
    this._delayFunc = this._delayFunc.filter(each => each.durationTime > 0);
    for (const { callback } of due) callback();
  }

  private countToTimestamp(): void {
    const time = transformSecondToData(getCountDownByTimeStamp(this._downTimestamp));
    if (time) {
      this.timeDown(time);
      return;
    }
    this._downTimestamp = 0;
    this.timeEnd();
  }

  private countSeconds(dt: number): void {
    this._downtime = Math.max(0, this._downtime - dt);
    const time = transformSecondToData(this._downtime);
    if (time) this.timeDown(time);
    else this.timeEnd();
  }

  private countAll(): void {
    for (const countdown of [...this._timedownData]) {
      const second = getCountDownByTimeStamp(countdown.timestamp);
      const time = transformSecondToData(second);
      if (time) {
        countdown.downcall?.({ ...time, second });
        continue;
      }
      this._timedownData.splice(this._timedownData.indexOf(countdown), 1);
      countdown.endcall?.();
    }
  }
}
