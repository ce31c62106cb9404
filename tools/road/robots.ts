import { readFileSync, writeFileSync } from 'node:fs';
import { tidy } from '../../content/rules/economy';
import { BOSSES } from '../../content/rules/walls';
import { tableFiles } from '../../content/tables/files';
import { table } from '../../server/world/tables';
import { BOSS, bossOf, guardsOf } from './enemies';

/** Makes all enemies of the campaign as strong as they are to be. */
export function writeRobots(): void {
  const path = tableFiles().get('robot')!;
  const factors = new Map<string, number>();
  for (const stage of Object.keys(table('mainpass')).map(Number)) {
    for (const [pos, robot] of table('robotpool')[BOSSES + stage].robotid) {
      factors.set(String(robot), pos === BOSS ? bossOf(stage) : guardsOf(stage));
    }
  }
  const rows = readFileSync(path, 'utf8').replace(
    /"(\d+)": (.*)\[\[1, (\d+)\], \[2, (\d+)\]\]/g,
    (_, id, rest, ...values) => {
      const [hp, attack] = values.map(value => tidy(value * (factors.get(id) ?? 1)));
      return `"${id}": ${rest}[[1, ${hp}], [2, ${attack}]]`;
    },
  );
  writeFileSync(path, rows);
}
