import { engine, type Point } from '../../engine';
import { Side } from '../../global/battle';
import { playAction } from './actions';
import type { BattleView } from './battle_view';
import type { BattleEffects } from './effects';
import type { FightUnit } from './fight_unit';
import { isTurn, otherSide, type RoundRecord, type SidePos } from './report';

/** Seconds from the last blow to the result, at any speed. */
const END_SECONDS = 0.8;
/** Between the two sides. */
const MIDDLE = 360;
/** The blow that decides a battle takes so many times as long. */
const SLOW = 1.8;

/** One battle on its way through its rounds. Once stopped it does nothing any more, whoever still calls it. */
export class Replay {
  isStopped = false;
  /** Attacks and waits that have begun: buffs last until one of them. */
  second = 0;
  /** Place of the round and of the action that is played. */
  private round = 0;
  private action = 0;
  private wave = 0;
  private rounds: readonly RoundRecord[] = [];

  /** The lists are read when they are needed: units may still join them. */
  constructor(
    readonly effects: BattleEffects,
    readonly own: readonly FightUnit[],
    public enemies: readonly FightUnit[],
    readonly view: BattleView | undefined,
    private readonly ended: () => void,
  ) {}

  play(rounds: readonly RoundRecord[]): void {
    this.rounds = rounds;
    this.beginRound();
  }

  stop(): void {
    this.isStopped = true;
    this.effects.slowness = 1;
    engine.scheduler.unscheduleAll(this);
  }

  /** The enemies of the next wave stand. */
  goOnWith(enemies: readonly FightUnit[]): void {
    this.enemies = enemies;
    this.act();
  }

  /** The action that was played is over. */
  next(refreshesEnergy: boolean): void {
    if (this.isStopped) return;
    this.action++;
    if (refreshesEnergy) for (const unit of this.units) unit._refreshEnergy();
    this.act();
  }

  after(seconds: number, step: () => void): void {
    engine.scheduler.once(this, step, seconds);
  }

  private beginRound(): void {
    if (this.isStopped) return;
    const record = this.rounds[this.round];
    if (!record) {
      this.effects.slowness = 1;
      this.cheer();
      this.after(END_SECONDS, this.ended);
      return;
    }
    this.view?.setRoundCount(record.count - 1);
    this.view?.addLogData(record.count);
    if (this.view && record.count === 1 && ++this.wave > 1) this.view.addWaveData(this.wave);
    else this.act();
  }

  private act(): void {
    if (this.isStopped) return;
    const action = this.rounds[this.round]?.flowList?.[this.action];
    if (action) {
      this.effects.slowness = this.isLastBlow ? SLOW : 1;
      for (const unit of this.units) unit.batSpeed = this.effects.pace;
      playAction(this, action);
      return;
    }
    this.round++;
    this.action = 0;
    this.beginRound();
  }

  /** Somebody falls, and nobody's turn follows. */
  get isLastBlow(): boolean {
    const rest = this.rounds.slice(this.round);
    const now = rest[0]?.flowList?.[this.action];
    if (!this.view || !now?.tarSidePos?.some(({ value }) => value <= 0)) return false;
    const later = rest.flatMap(({ flowList = [] }) => flowList).slice(this.action + 1);
    return !later.some(isTurn);
  }

  /** Those whose rivals have all fallen. */
  private cheer(): void {
    for (const side of [Side.own, Side.enemy]) {
      if (!this.unitsOf(otherSide(side)).every(({ isDie }) => isDie)) continue;
      for (const unit of this.unitsOf(side)) if (!unit.isDie) unit.cheer();
    }
  }

  /** The round as it is told to players: each wave counts anew. */
  get count(): number {
    return this.rounds[this.round]?.count ?? 0;
  }

  // ---- units

  get units(): FightUnit[] {
    return [...this.own, ...this.enemies].filter(({ node }) => node.isValid);
  }

  readonly unitsOf = (side: number): FightUnit[] =>
    (side === Side.own ? this.own : this.enemies).filter(({ node }) => node.isValid);

  /** The near edge of the field, where nobody stands. */
  get front(): Point {
    return { x: MIDDLE, y: Math.min(...this.units.map(({ spot }) => spot.y)) };
  }

  unitAt(place: SidePos | undefined): FightUnit | undefined {
    return place && this.unitsOf(place.side).find(({ pos }) => pos === place.pos);
  }
}
