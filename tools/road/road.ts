/**
 * Plays the economy day by day with the real battles: the road of a player who pays nothing and plays 40 minutes a day,
 * and of three who pay. With "robots" it also writes how strong the enemies of the campaign are into their table. With
 * "heroes" it only tells what heroes are worth.
 */
import { tracks } from '../../content/rules/tracks';
import { loadFeatures } from '../../server/game/features';
import { STAGES, weaken } from './enemies';
import { measuresOf, teamPower } from './heroes';
import { tellPlaces } from './places';
import { Player } from './player';
import { Purse } from './purse';
import { writeRobots } from './robots';

const DAYS = [1, 2, 3, 4, 5, 6, 7, 10, 14, 20, 30, 45, 60, 90, 120, 150, 180, 270, 365];
const FIRST_HOUR = 60;
const MINUTES = 40;
/** Days that a boss may hold somebody up. */
const PATIENCE = 4;
const LUCK = 7;
/** Of others, for whom the enemies have to be right as well. */
const OTHER_LUCKS = [1, 2, 3, 4];
const GROUPS = ['level', 'rank', 'star', 'study', ...new Set(Object.values(tracks).map(({ group }) => group))];

type Row = (string | number)[];

function print(title: string, rows: Row[]): void {
  console.log(`\n${title}`);
  for (const row of rows) console.log(`| ${row.join(' | ')} |`);
}

const TITLES = 'day stage level rank star study strengthened hall measures power functions'.split(' ');

function line(player: Player): Row {
  const { day, stage, level, rank, star, study, strengthen, hall, functions } = player;
  const army = player.fighters();
  const strength = [measuresOf(army).toFixed(1), Math.round(teamPower(army))];
  return [day, stage, level, rank, star, study, strengthen, hall, ...strength, functions.length];
}

/** What each group gives to the power, in percent. */
function shares(player: Player): Row {
  const power = teamPower(player.fighters());
  const lost = GROUPS.map(group => power - teamPower(player.fighters(group)));
  const all = lost.reduce((sum, each) => sum + each, 0);
  return [player.day, ...lost.map(each => ((100 * each) / all).toFixed(0))];
}

function road(name: string, yuan: number, luck = LUCK): void {
  const player = new Player(new Purse(yuan), luck);
  const hour = player.play(FIRST_HOUR);
  const rows = [TITLES, line(player)];
  const parts = [['day', ...GROUPS], shares(player)];
  const news: string[] = [];
  const stands: string[] = [];
  for (let since = 1; player.day < DAYS.at(-1)!; ) {
    const { stage, functions } = player;
    player.sleep();
    player.play(MINUTES);
    const days = player.day - since;
    if (player.stage > stage) {
      if (days > PATIENCE) stands.push(`${stage + 1}: ${days}`);
      since = player.day;
    } else if (days >= PATIENCE && stage < STAGES) weaken(stage + 1);
    const opened = player.functions.filter(each => !functions.includes(each));
    if (opened.length) news.push(`${player.day}: ${opened.join(' ')}`);
    if (!DAYS.includes(player.day)) continue;
    rows.push(line(player));
    parts.push(shares(player));
  }
  print(name, rows);
  console.log(`Held up longer than ${PATIENCE} days at: ${stands.join(', ')}`);
  if (yuan || luck !== LUCK) return;
  print('The first hour, stage by minute', [hour.map(([stage, minute]) => `${stage} ${minute.toFixed(0)}`)]);
  print('New functions by day', [news]);
  print('Shares of the power, in percent', parts);
}

await loadFeatures();
if (process.argv[2] === 'heroes') {
  tellPlaces();
  process.exit();
}
road('Pays nothing', 0);
road('Has the month card', 30);
road('Pays 200 yuan a month', 200);
road('Pays 3,000 yuan a month', 3000);
if (process.argv[2] === 'robots') {
  for (const luck of OTHER_LUCKS) road('Pays nothing, with other luck', 0, luck);
  writeRobots();
}
