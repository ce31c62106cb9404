import type { Common } from '../../../../content/made/messages';
import { ACTIVITY, BATTLE, BUTTON } from '../../../../content/names';
import { SEAT, TOP_FLOOR } from '../../../../content/rules/tower';
import { BOSSES, towerStage } from '../../../../content/rules/walls';
import { seasonOf } from '../../../world/calendar';
import { part, type Role } from '../../../world/roles';
import { rowsBy } from '../../../world/row_index';
import { table } from '../../../world/tables';
import { answer } from '../../answers';
import { eachMorning } from '../../arrival';
import { armyOf } from '../../battle/armies';
import { duel } from '../../battle/duel';
import { fight, Result } from '../../battle/fight';
import { troop } from '../../battle/lineups';
import { readRewards, showGains } from '../../goods/gains';
import { trade } from '../../goods/trade';
import { gives } from '../../goods/ways';
import { team } from '../../heroes/team';
import { whileRuns } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { Refusal } from '../../refusal';
import { JOBS, recordOf, recordsOf, SEAT_NAME, tellOthers, victorAt, victors } from './floors';

gives(BUTTON.tower, 'zqphreward.reward');

const { Activity, History } = proto;

const kept = part('tower', () => ({
  season: '',
  /** The highest floor that was cleared, in the order of the jobs. */
  floors: JOBS.map(() => 0),
  /** Jobs whose seat has paid: it does so once. */
  seated: [] as number[],
  /** Who won the seat for the player, by job: they defend it. */
  defenders: {} as Record<number, Common.Slot[]>,
  /** The latest fight for a seat, until its end has been seen. */
  unseen: { job: JOBS[0], gains: [] as Common.Reward[] },
}));

export const defendersOf = (role: Role, job: number): Common.Slot[] | undefined => kept(role).defenders[job];

/** Everybody begins on the first floors again with each season. */
function climb({ role, realm }: Player) {
  const own = kept(role);
  const season = seasonOf(realm, ACTIVITY.tower);
  if (season && own.season !== season) Object.assign(own, { season, floors: JOBS.map(() => 0), seated: [] });
  return own;
}

function tellTowers(player: Player): void {
  const firstPass = JOBS.map(job => ({ data: recordsOf(player, job) }));
  player.send(Activity.MsgFirstGroupInfoRsp, { layer: climb(player).floors, firstPass });
}
answer(Activity.MsgFirstGroupInfoReq, tellTowers);
eachMorning(tellTowers);

const rewardRow = rowsBy('zqphreward', 'job', 'level');
const rewardsFor = (job: number, floor: number) => readRewards(rewardRow(job, floor)?.reward ?? []);

/** Those who hold a stage of the campaign guard the floors, too. */
const fightGuards = ({ role, realm }: Player, floor: number, type: number): Common.Report =>
  fight(armyOf(role), troop(BOSSES + towerStage(floor)), { type, random: realm.random }).report;

/** Only the player's own hero may have another job. */
function checkTeam(role: Role, job: number): void {
  const cards = team(role).heroes.flatMap(({ id, pos }) => (pos ? table('card')[id] : []));
  if (!cards.every(({ lead, type }) => lead || type === job)) throw new Refusal();
}

/** Makes a handler for fights in the tower of a job. */
const climbing = <Request extends { job?: number }>(handler: (player: Player, job: number, request: Request) => void) =>
  whileRuns(ACTIVITY.tower, BUTTON.tower, (player, request: Request) => {
    const { job = 0 } = request;
    if (!JOBS.includes(job)) throw new Refusal();
    handler(player, job, request);
  });

/** A floor may be fought for again, but pays only once. */
answer(
  Activity.MsgPassLvBattleReq,
  climbing((player, job, { layer = 0 }) => {
    const { role } = player;
    const { floors } = climb(player);
    if (layer < 1 || layer > Math.min(TOP_FLOOR, floors[job - 1] + 1)) throw new Refusal();
    checkTeam(role, job);
    const report = fightGuards(player, layer, BATTLE.towerFloor);
    if (report.result === Result.Won && layer > floors[job - 1]) {
      floors[job - 1] = layer;
      trade(player, { give: rewardsFor(job, layer) });
      if (!victors(player)[job - 1][layer]) {
        victors(player)[job - 1][layer] = role.roleId;
        tellOthers(player, job, layer);
      }
    }
    player.send(Activity.MsgUpdatePassRsp, { layer: floors });
    player.send(History.MsgBattleRsp, report);
  }),
);

/** A seat that nobody has is guarded as well as the floor below it. */
answer(
  Activity.MsgFirstGroupBattleReq,
  climbing((player, job) => {
    const { role } = player;
    const own = climb(player);
    const holder = victorAt(player, job, SEAT);
    if (own.floors[job - 1] < TOP_FLOOR || holder?.roleId === role.roleId) throw new Refusal();
    checkTeam(role, job);
    const report = holder
      ? duel(player, { roleId: holder.roleId, army: () => holder.towerArmy(job) }, BATTLE.towerSeat, SEAT_NAME)
      : fightGuards(player, TOP_FLOOR, BATTLE.towerSeat);
    own.unseen = { job, gains: [] };
    if (report.result === Result.Won) takeSeat(player, job);
    player.send(History.MsgBattleRsp, report);
  }),
);

/** The player sees it when the fight is over, all others at once. */
function takeSeat(player: Player, job: number): void {
  const { role } = player;
  const own = climb(player);
  victors(player)[job - 1][SEAT] = role.roleId;
  own.defenders[job] = team(role).lineup.map(slot => ({ ...slot }));
  tellOthers(player, job, SEAT, player);
  if (own.seated.includes(job)) return;
  own.seated.push(job);
  own.unseen.gains = rewardsFor(job, SEAT);
  trade(player, { give: own.unseen.gains });
}

answer(Activity.MsgEndFirstBattleReq, player => {
  const own = climb(player);
  const { job, gains } = own.unseen;
  own.unseen = { job, gains: [] };
  player.send(Activity.MsgUpdateFirstPassRsp, { job, data: recordOf(player, job, SEAT) });
  if (gains.length) showGains(player, gains, BATTLE.towerSeat);
});
