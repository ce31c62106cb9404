import type { Common } from '../../../content/made/messages';
import { part } from '../../world/roles';
import { table } from '../../world/tables';
import { armyOf } from '../battle/armies';
import { fight, Result } from '../battle/fight';
import { defendersOf } from '../battle/stages';
import { trade } from '../goods/trade';
import type { Player } from '../player';
import { ErrorId, Refusal } from '../refusal';
import { stageYield } from './march';
import { campaign } from './progress';

export const CAMPAIGN = 1;
/** A victory brings what the march there yields in this time, in seconds. */
const WORTH = 300;

/** The latest battle of the campaign. */
const latest = part('challenge', () => ({ stage: 0, isWon: false, rewards: [] as Common.Reward[] }));

/** Fights for the next stage. A victory that was not claimed yet is shown again. */
export function challenge({ role, realm }: Player): Common.Report {
  const stage = campaign(role).passLv + 1;
  if (!table('mainpass')[stage]) throw new Refusal(ErrorId.AtMost);
  const battle = latest(role);
  const file = `victories/${role.roleId}`;
  const victory = battle.isWon && battle.stage === stage ? realm.disk.read<Common.Report>(file) : undefined;
  if (victory) return victory;
  const [first, ...waves] = defendersOf(stage);
  const { report } = fight(armyOf(role), first, { type: CAMPAIGN, random: realm.random, waves });
  const isWon = report.result === Result.Won;
  Object.assign(battle, { stage, isWon, rewards: [] });
  if (isWon) realm.disk.save(file, report);
  return report;
}

/**
 * The player has seen the victory at a stage: it counts now, and pays. A client that lost its link tells of it again;
 * then this gives the same list, but nothing new. For an earlier stage there is nothing to tell.
 */
export function moveOn(player: Player, stage: number): Common.Reward[] | undefined {
  const progress = campaign(player.role);
  const battle = latest(player.role);
  const isLatest = battle.isWon && battle.stage === stage;
  if (stage <= progress.passLv) return isLatest ? battle.rewards : undefined;
  if (!isLatest) throw new Refusal(ErrorId.NoReward);
  battle.rewards = stageYield(player, WORTH);
  trade(player, { give: battle.rewards });
  progress.passLv = stage;
  return battle.rewards;
}
