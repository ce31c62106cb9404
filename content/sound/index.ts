import type { Tune } from '../../src/engine/sound/tune';
import { battle } from './battle';
import * as effects from './effects';
import * as ends from './ends';
import { stage } from './stage';

/** Every sound of the game by its name: `wedPath` of the table `sound` without folder and extension. */
export const tunes: Record<string, Tune> = { stage, battle, ...ends, ...effects };
