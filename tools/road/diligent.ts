/**
 * Plays a free player who takes all that the game offers, through the server itself, for so many days: how far he comes
 * and by how many taps, who stands before and behind him, what brings less than before, and what he has no use for.
 */
import { MEASURE_POWER, TEAM_SIZE } from '../../content/rules/economy';
import { MINUTE } from '../../content/rules/time';
import { Result } from '../../server/game/battle/fight';
import { lengthOf } from '../../server/game/battle/tally';
import { ownHero, power } from '../../server/game/heroes/team';
import { campaign } from '../../server/game/main/progress';
import { proto } from '../../server/game/protocol';
import { ranked, type SharedBoss } from '../../server/game/war/shared_boss';
import { reading } from '../../server/world/disk/looks';
import type { Person } from '../../server/world/people/person';
import { places } from '../../server/world/people/ranking';
import { table } from '../../server/world/tables';
import { one } from '../../test/errands';
import { claim, ERRANDS, VISITS, WARS } from './diligent/errands';
import { Player } from './diligent/player';
import { raise } from './diligent/raise';
import { spend } from './diligent/spend';
import { stockOf } from './diligent/stock';
import { worthOf } from './materials';

const DAYS = Number(process.argv[2] ?? 60);
const SEED = 7;
const [MORNING, NOON, EVENING, NIGHT] = [10.1, 12.6, 20, 22.6];
/** An errand that brings so much less than on any of so many days before is told of: luck alone does not do that. */
const [LESS, DAYS_BEFORE] = [0.9, 7];
/** Gold that the rest of something has to be worth before it is told of. */
const MUCH = 1000;

const { MainPass, Race } = proto;
const player = await Player.begin(SEED);

/** Fights for stages; whoever has lost raises what he can, and tries again. */
async function march(minutes: number): Promise<void> {
  const end = player.now + minutes * MINUTE;
  for (let lost = 0; player.now < end && lost < 3; ) {
    const report = (await player.does(one(MainPass.MsgMainPassFightReq)))?.MsgBattleRsp;
    if (!report) return;
    player.pass((player.day === 1 ? 55 : 25) + lengthOf(report) / 2);
    const isWon = report.result === Result.Won;
    const passLv = reading(() => campaign(player.role).passLv) + 1;
    if (isWon) await player.does(one(MainPass.MsgWinMainPassReq, { passLv }));
    lost = isWon ? 0 : lost + 1;
    if (lost) await grow();
  }
}

async function grow(): Promise<void> {
  await player.errand('gifts', () => claim(player));
  await spend(player);
  await raise(player);
}

async function run(errands: typeof ERRANDS): Promise<void> {
  for (const [name, errand] of Object.entries(errands)) await player.errand(name, () => errand(player));
}

// ---- what is told

const RANKINGS: Record<string, (person: Person) => number> = {
  power: each => each.power,
  passes: ({ riselv }) => riselv,
  ladder: ({ ladderPoints }) => ladderPoints,
  hegemony: ({ hegemony }) => hegemony.points,
  pasture: ({ horselv }) => horselv,
};
const TITLES = ['day', 'stage', 'level', 'measures', 'taps', 'income', 'arena', 'giant', ...Object.keys(RANKINGS)];

async function lineOfDay(): Promise<(string | number)[]> {
  const { role, server } = player;
  const arena = (await player.does(one(Race.MsgBattleListInfoReq)))?.MsgBattleListInfoRsp?.rank ?? '';
  return reading(() => {
    const people = server.realm.people.on(role.serverId);
    const placeBy = (value: (person: Person) => number) =>
      1 + places(people, value).findIndex(({ person }) => person.roleId === role.roleId);
    const measures = (power(role) / TEAM_SIZE / MEASURE_POWER).toFixed(1);
    const income = Object.values(player.income).reduce((sum, each) => sum + each, 0);
    const { roleList } = server.realm.disk.open<SharedBoss>(`giants/${role.serverId}`, () => ({ hp: 0, roleList: [] }));
    const hitters = ranked({ hp: 0, roleList });
    const giant = 1 + hitters.findIndex(({ roleId }) => roleId === role.roleId);
    const progress = [campaign(role).passLv, ownHero(role).lv, measures, player.taps, Math.round(income), arena, giant];
    return [player.day, ...progress, ...Object.values(RANKINGS).map(placeBy)];
  });
}

const tell = (cells: readonly (string | number)[]) => console.log(`| ${cells.join(' | ')} |`);

tell(TITLES);
const fallen = new Map<string, number[]>();
const incomes: Record<string, number>[] = [];
for (let day = 1; day <= DAYS; day++) {
  Object.assign(player, { income: {}, taps: 0 });
  await player.visit(day, day === 1 ? MORNING : NOON, async () => {
    await grow();
    await march(day === 1 ? 60 : 12);
    await run({ ...ERRANDS, ...VISITS });
    await grow();
    await march(6);
  });
  await player.visit(day, EVENING, () => run({ ...WARS, ...VISITS }));
  await player.visit(day, NIGHT, async () => {
    await run(VISITS);
    await grow();
    await march(5);
    tell(await lineOfDay());
  });
  const { income } = player;
  const before = incomes.slice(-DAYS_BEFORE);
  for (const name of before.length < DAYS_BEFORE ? [] : Object.keys(ERRANDS)) {
    const least = Math.min(...before.map(({ [name]: brought = 0 }) => brought));
    if ((income[name] ?? 0) < LESS * least) fallen.set(name, [...(fallen.get(name) ?? []), day]);
  }
  incomes.push(income);
}
console.log(`Days on which something brought a tenth less than in the whole week before:`);
for (const [name, days] of fallen) console.log(`  ${name}: ${days.join(' ')}`);
const rest = [...stockOf(player.role)].map(([id, count]) => ({ id, count, gold: count * worthOf(id) }));
const much = rest.filter(({ gold }) => gold > MUCH).sort((one, other) => other.gold - one.gold);
console.log('What is left:', much.map(({ id, count }) => `${table('item')[id]?.name} ${count}`).join(', '));
process.exit();
