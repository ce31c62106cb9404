import type { Common, Drill } from '../../../content/made/messages';
import { BATTLE, BUTTON, COUNTER } from '../../../content/names';
import { areNeighbours, FIND, FIRST_CELL, LAST_CELL, SWEEP } from '../../../content/rules/drill_map';
import { drillStage } from '../../../content/rules/walls';
import { part } from '../../world/roles';
import { rowsBy } from '../../world/row_index';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { armyOf } from '../battle/armies';
import { fight, Result } from '../battle/fight';
import { bossTeam } from '../battle/stages';
import { effect } from '../goods/effects';
import { rewardsOf } from '../goods/gains';
import { trade } from '../goods/trade';
import { gives } from '../goods/ways';
import { counter, regain, spend } from '../main/counts';
import { whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { Refusal } from '../refusal';

gives(BUTTON.drill, 'drill.reward', 'drillmopup.reward');

/** How many stages the other bosses lie behind the last. */
const BEHIND = 10;
/** On every reward. */
const multiple = 1;
const [UNBEATEN, BEATEN] = [0, 2];

const march = part('drill', () => ({
  /** Drills that are cleared. */
  drill: 0,
  at: FIRST_CELL,
  /** What has become of the bosses on the cells that were visited. */
  visited: { [FIRST_CELL]: UNBEATEN } as Record<number, number>,
}));

const cellOf = rowsBy('drill', 'cityid', 'gridid');

function tell(player: Player): void {
  const { drill, at, visited } = march(player.role);
  const step = Object.entries(visited).map(([id, res]): Drill.DrillStep => {
    return { gridId: Number(id), use: Number(id) === at, res };
  });
  player.send(proto.Drill.MsgDrillInfoRsp, { drill, step, multiple });
}

answer(proto.Drill.MsgDrillInfoReq, tell);

answer(
  proto.Drill.MsgDrillRunReq,
  whileOpen(BUTTON.drill, (player, { gridId = 0 }) => {
    const own = march(player.role);
    if (!table('drillmopup')[own.drill + 1] || !areNeighbours(own.at, gridId)) throw new Refusal();
    spend(player, COUNTER.drill);
    const cell = cellOf(own.drill + 1, gridId);
    if (cell?.type === FIND.goods && !(gridId in own.visited)) trade(player, { give: rewardsOf(cell.reward!) });
    own.at = gridId;
    own.visited[gridId] ??= UNBEATEN;
    tell(player);
  }),
);

/** Who stands before a boss may fight him as often as he likes. */
answer(
  proto.Drill.MsgDrillBattleReq,
  whileOpen(BUTTON.drill, (player, { gridId = 0 }) => {
    const own = march(player.role);
    const cell = cellOf(own.drill + 1, gridId);
    if (cell?.type !== FIND.boss || own.at !== gridId || own.visited[gridId] === BEATEN) throw new Refusal();
    const report = fightBoss(player, own.drill + 1, gridId, table('drillevent')[cell.event!].robotid!);
    if (report.result === Result.Won) {
      trade(player, { give: rewardsOf(cell.reward!) });
      own.visited[gridId] = BEATEN;
      if (gridId === LAST_CELL)
        Object.assign(own, { drill: own.drill + 1, at: FIRST_CELL, visited: { [FIRST_CELL]: UNBEATEN } });
    }
    tell(player);
    player.send(proto.History.MsgBattleRsp, report);
  }),
);

/** Bosses of the campaign, as strong as the drill asks for. */
function fightBoss({ role, realm }: Player, drill: number, cell: number, team: number): Common.Report {
  const stage = drillStage(drill) - (cell === LAST_CELL ? 0 : BEHIND);
  return fight(armyOf(role), bossTeam(team, stage), { type: BATTLE.drill, random: realm.random }).report;
}

answer(
  proto.Drill.MsgDrillMopUpReq,
  whileOpen(BUTTON.drill, (player, { id = 0 }) => {
    const swept = table('drillmopup')[id];
    if (!swept || id > march(player.role).drill) throw new Refusal();
    spend(player, COUNTER.drill, SWEEP);
    trade(player, { give: rewardsOf(swept.reward!) });
    const { today, nextcount } = counter(player, COUNTER.drill);
    player.send(proto.Drill.MsgDrillMopUpRsp, { count: today, expired: nextcount });
    player.send(proto.Drill.MsgMopUpRsp, { id, multiple });
  }),
);

effect('DRILLLIMIT', (player, { id, count }) => {
  trade(player, { take: [{ id, count }] });
  const [moves] = table('item')[id].effectvalue ?? [];
  regain(player, COUNTER.drill, count * Number(moves));
});
