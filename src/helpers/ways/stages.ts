import type { MainpassRow } from '../../../content/tables/main/stage.rows';
import { Config } from '../../tables/config';

/** The stage of the campaign that the player has won last; 0 before the first. */
export const lastStage = (): number => kivra.NewStore.getData('PassLv').passLv ?? 0;

/** The stage at which the player stands: the next one, and after the end the last. */
export function currentStage(): number {
  const next = lastStage() + 1;
  return Config('mainpass')?.[next] ? next : lastStage();
}

export const currentStageRow = (): MainpassRow | undefined => Config('mainpass')?.[currentStage()];
