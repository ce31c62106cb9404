/**
 * Plays a free player who takes all that the game offers, through the server itself, for so many days: how far he comes
 * and by how many taps, who stands before and behind him, what brings less than before, and what he has no use for.
 */
import { MINUTE } from '../../content/rules/time';
import { Result } from '../../server/game/battle/fight';
import { lengthOf } from '../../server/game/battle/tally';
import { campaign } from '../../server/game/main/progress';
import { proto } from '../../server/game/protocol';
import { reading } from '../../server/world/disk/looks';
import { one } from '../../test/errands';
import { build } from './diligent/city';
import { release } from './diligent/dress';
import { claim, ERRANDS, VISITS, WARS } from './diligent/errands';
import { Player } from './diligent/player';
import { raise } from './diligent/raise';
import { spend } from './diligent/spend';
import { tellDay, tellFallen, tellTitles, Uses } from './diligent/tell';

const DAYS = Number(process.argv[2] ?? 60);
const SEED = 7;
const [MORNING, NOON, EVENING, NIGHT] = [10.1, 12.6, 20, 22.6];

const { MainPass } = proto;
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
  await release(player);
  await build(player);
  await spend(player);
  await raise(player);
}

async function run(errands: typeof ERRANDS): Promise<void> {
  for (const [name, errand] of Object.entries(errands)) await player.errand(name, () => errand(player));
}

const uses = new Uses();
const incomes: Record<string, number>[] = [];
tellTitles();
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
    await tellDay(player);
  });
  uses.note(player);
  incomes.push(player.income);
}
tellFallen(incomes);
uses.tellRest(player);
process.exit();
