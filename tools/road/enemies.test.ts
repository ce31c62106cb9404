/*
 * Sends each odd team, at 1.2 times the stage's wall, against its defenders; a failure shows the
 * hero names of the teams that lost.
 */
import { expect, test } from 'vitest';
import { wallOf } from '../../content/rules/walls';
import { defendersOf } from '../../server/game/battle/stages';
import { winsMostly } from './enemies';
import { oddTeams } from './heroes';

/**
 * Whichever of wins or losses first reaches 8 decides, so a team fights 8 to 15 battles.
 */
const TRIES = 15;

test.each([20, 41, 44, 65, 98, 156, 196, 213, 252, 300, 396])(
  'any team wins stage %i with a fifth more than planned',
  stage => {
    const lost = oddTeams(1.2 * wallOf(stage)).filter(army => !winsMostly(army, defendersOf(stage), TRIES));
    expect(lost.map(army => army.map(({ look }) => look.name).join(' '))).toEqual([]);
  },
);
