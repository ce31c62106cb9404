import type { Common } from '../../../content/made/messages';
import { Battle } from './battle';
import type { Fighter } from './fighter';
import { Unit } from './unit';

const [OWN, OTHER] = [1, 2];
/** For each wave: whoever has not won by then has lost. */
const MAX_ROUNDS = 20;

/** Of the side that attacks. */
export enum Result {
  Lost = 1,
  Won,
}

interface Options {
  /** Battle type: where it is fought, and what follows it. */
  type: number;
  /** Dice: from 0 up to, but not, 1. The same dice make the same battle. */
  random: () => number;
  /** Who comes when the first enemies have fallen, wave by wave. */
  waves?: readonly Fighter[][];
}

/** Fights a battle out. The report is what a client acts out; its result is that of `own`, who attacks. */
export function fight(
  own: readonly Fighter[],
  other: readonly Fighter[],
  { type, random, waves = [] }: Options,
): Common.Report {
  const heroes = own.map(fighter => new Unit(fighter, OWN));
  const enemies = [other, ...waves].map(wave => wave.map(fighter => new Unit(fighter, OTHER)));
  const [first, ...later] = enemies;
  const report = {
    type,
    isHistory: false,
    exchange: false,
    beginInfo: [...heroes, ...first].map(unit => unit.begin()),
    ownGroup: own.map(lookOf),
    otherGroup: other.map(lookOf),
    robotInfo: later.map((wave, index) => ({ pass: index + 1, info: wave.map(unit => unit.begin()) })),
    robotGroup: waves.map((wave, index) => ({ pass: index + 1, group: wave.map(lookOf) })),
  };

  const battle = new Battle(heroes, random);
  const flowList: Common.Round[] = [];
  for (const wave of enemies) {
    battle.face(wave);
    for (let count = 1; count <= MAX_ROUNDS && !battle.isOver; count++) {
      flowList.push({ count, flowList: battle.round(count) });
    }
    if (!battle.isWon) return { ...report, flowList, result: Result.Lost };
  }
  return { ...report, flowList, result: Result.Won };
}

const lookOf = ({ pos, look }: Fighter): Common.Look => ({ pos, ...look });
