import { BOSSES, wallOf } from '../../../content/rules/walls';
import { table } from '../../world/tables';
import type { Fighter } from './fighter';
import { grown, troop } from './lineups';

/** Who holds a stage of the campaign, wave by wave. The last stage of a place has guards before its boss. */
export function defendersOf(stage: number): Fighter[][] {
  const stages = table('mainpass');
  const { name, monster = [] } = stages[stage];
  const isLastOfPlace = stages[stage + 1]?.name !== name;
  const guards = isLastOfPlace ? monster.slice(0, 1) : [];
  return [...guards, BOSSES + stage].map(troop);
}

/** The team around a boss, by its `robotpool` row, as strong as the enemies of another stage. */
export const bossTeam = (row: number, stage: number): Fighter[] =>
  grown(troop(row), wallOf(stage) / wallOf(row - BOSSES));
