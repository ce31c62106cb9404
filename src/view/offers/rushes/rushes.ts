import { ACTIVITY } from '../../../../content/names';
import { getLvName } from '../../../helpers/texts/colors';

interface Rush {
  /** Of its list of ranks. */
  type: number;
  /** Texts: who comes first, and what it is about. */
  condition: number;
  fact: number;
  /** Names a goal. */
  goal: number;
  picture: string;
  /** How a value is told. */
  nameOf(value: number): string;
}

export const RUSHES: Record<number, Rush> = {
  [ACTIVITY.levelRush]: {
    type: 105,
    condition: 1002243,
    fact: 1002246,
    goal: 1002250,
    picture: 'rush-level',
    nameOf: getLvName,
  },
  [ACTIVITY.stageRush]: {
    type: 106,
    condition: 1002244,
    fact: 1002247,
    goal: 1002251,
    picture: 'rush-stage',
    nameOf: String,
  },
  [ACTIVITY.arenaRush]: {
    type: 107,
    condition: 1002245,
    fact: 1002248,
    goal: 1002252,
    picture: 'rush-arena',
    nameOf: String,
  },
};
