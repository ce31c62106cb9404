import { Side } from '../../global/battle';
import { getMathFloorArenaNum } from '../../helpers/things/sorting';
import { type BattleAction, Origin, type RoundRecord } from './report';

/** A fighter of the idle stage. The fight changes it. */
export interface IdleUnit {
  hp: number;
  maxHp: number;
  /** What each of its blows takes. */
  attack: number;
  pos: number;
  side: number;
  skillId: number;
  isDie?: boolean;
}

/** Fighters that cannot hurt each other stop here. */
const MAX_ROUNDS = 20;
const FRONT_ROW = 3;

/** Fights it out, and tells it in the form of a report. */
export function fightIdle(own: readonly IdleUnit[], enemies: readonly IdleUnit[]): RoundRecord[] {
  const order = [...own, ...enemies].sort((a, b) => a.pos - b.pos || a.side - b.side);
  const rounds: RoundRecord[] = [];
  while (rounds.length < MAX_ROUNDS) {
    const flowList: BattleAction[] = [];
    for (const unit of order) {
      if (unit.isDie) continue;
      const target = chooseTarget(unit.side === Side.own ? enemies : own);
      // somebody has won
      if (!target) return rounds;
      if (!flowList.length) rounds.push({ count: rounds.length + 1, flowList });
      flowList.push(strike(unit, target));
    }
    if (!flowList.length) return rounds;
  }
  return rounds;
}

/** Anybody of the front row, as long as one stands there. */
function chooseTarget(units: readonly IdleUnit[]): IdleUnit | undefined {
  const alive = units.filter(({ isDie }) => !isDie);
  const front = alive.filter(({ pos }) => pos <= FRONT_ROW);
  const choice = front.length ? front : alive;
  return choice[getMathFloorArenaNum(0, choice.length)];
}

function strike({ skillId, side, pos, attack }: IdleUnit, target: IdleUnit): BattleAction {
  target.hp -= attack;
  target.isDie = target.hp <= 0;
  return {
    id: skillId,
    originType: Origin.moveAndAttack,
    oriSidePos: [{ side, pos }],
    tarSidePos: [{ side: target.side, pos: target.pos, value: target.hp }],
  };
}
