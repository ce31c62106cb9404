import type { Common } from '../../../content/made/messages';
import { Battle } from './battle';
import type { Condition, Fighter } from './fighter';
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
  /** Whether the attackers may call it a victory; without a rule, when they have defeated everybody. */
  isVictory?: (after: After) => boolean;
}

interface After {
  own: Condition[];
  /** How the last wave that came has ended. */
  other: Condition[];
  /** Waves that were defeated. */
  beaten: number;
}

export interface Outcome extends After {
  /** What a client acts out. Its result is that of the attackers. */
  report: Common.Report;
}

/** Fights a battle out. `own` attack. */
export function fight(own: readonly Fighter[], other: readonly Fighter[], options: Options): Outcome {
  const { type, random, waves = [], isVictory } = options;
  const heroes = own.map(fighter => new Unit(fighter, OWN));
  const enemies = [other, ...waves].map(wave => wave.map(fighter => new Unit(fighter, OTHER)));
  const [first, ...later] = enemies;
  const beginning = {
    type,
    isHistory: false,
    exchange: false,
    beginInfo: [...heroes, ...first].map(unit => unit.begin()),
    ownGroup: own.map(lookOf),
    otherGroup: other.map(lookOf),
    robotInfo: later.map((wave, index) => ({ pass: index + 1, info: wave.map(unit => unit.begin()) })),
    robotGroup: waves.map((wave, index) => ({ pass: index + 1, group: wave.map(lookOf) })),
    gearList: [own, other].map(machineOf),
  };

  const battle = new Battle(heroes, random);
  const flowList: Common.Round[] = [];
  let last = first;
  let beaten = 0;
  for (const wave of enemies) {
    last = wave;
    battle.face(wave);
    for (let count = 1; count <= MAX_ROUNDS && !battle.isOver; count++) {
      flowList.push({ count, flowList: battle.round(count) });
    }
    if (!battle.isWon) break;
    beaten++;
  }
  const after = { own: heroes.map(conditionOf), other: last.map(conditionOf), beaten };
  const result = (isVictory?.(after) ?? battle.isWon) ? Result.Won : Result.Lost;
  return { ...after, report: { ...beginning, flowList, result } };
}

/** The battle begins with the war machines of both sides; 0 for none. */
const machineOf = (side: readonly Fighter[]) => side.find(({ machine }) => machine)?.machine ?? 0;
const lookOf = ({ pos, look }: Fighter): Common.Look => ({ pos, ...look });
const conditionOf = ({ pos, hp, energy }: Unit): Condition => ({ pos, hp: Math.max(0, hp), energy });
