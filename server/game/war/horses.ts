import type { Common, TrainHorses as Messages } from '../../../content/made/messages';
import { BATTLE, BUTTON, COUNTER, CURRENCY, SETTING } from '../../../content/names';
import { outcome } from '../../../content/rules/draws';
import { pastureStage, wallOf } from '../../../content/rules/walls';
import { oneOf } from '../../world/random';
import { refreshOf } from '../../world/refreshes';
import { part } from '../../world/roles';
import { numbersIn, setting, table } from '../../world/tables';
import { answer } from '../answers';
import { armyOf } from '../battle/armies';
import { fight, Result } from '../battle/fight';
import { grown, troop } from '../battle/lineups';
import { rewardsOf, showGains } from '../goods/gains';
import { totals, trade } from '../goods/trade';
import { gives } from '../goods/ways';
import { counter, spend } from '../main/counts';
import { whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, existing, Refusal } from '../refusal';
import { bestTrainer, latestVictories, levelWith, trained } from './trainers';

gives(BUTTON.horses, 'horse.reward', 'horsepass.winreward', 'horsepass.reward');

const { TrainHorses } = proto;

const HORSES = 5;
/** Chances by quality, in percent. */
const QUALITIES = [
  [2, 45],
  [3, 35],
  [4, 18],
  [5, 2],
] as const;
/** Row of `refreshlist`. */
const NEW_HORSES = 4;
/** `robotpool` row of a team with the strength of one measure. */
const TEAM = 20_001;
/** Those who guard a level are as strong as so many stages before the one that it is measured by. */
const EASIER = 10;
const VICTORIES_KEPT = 20;
/** How many times over everything pays. */
const multiple = 1;

/** The horses that a player can tame now. */
const pasture = part('pasture', () => ({
  /** Since when, in seconds. */
  since: 0,
  horses: [] as Messages.Horse[],
}));

const isOver = ({ role, realm }: Player) => pasture(role).since < refreshOf(NEW_HORSES, realm.clock).since;

function bringHorses({ role, realm }: Player): Messages.Horse[] {
  const horses = Array.from({ length: HORSES }, (_, place) => {
    const quality = outcome(QUALITIES, realm.random());
    const kinds = Object.entries(table('horse')).filter(([, row]) => row.quality === quality);
    const [id] = oneOf(kinds, realm.random);
    return { pos: place + 1, horseId: Number(id), point: 0, get: false };
  });
  Object.assign(pasture(role), { since: realm.clock.seconds(), horses });
  return horses;
}

/** Training level, the first one whose reward waits, and what has been gained since the level began. */
function progressOf({ role }: Player) {
  const { points, claimed } = trained(role);
  const horselv = levelWith(points);
  return { horselv, curhorselv: claimed, horseexp: points - table('trainexp')[horselv].lowexp! };
}

answer(TrainHorses.MsgHorsesInfoReq, player => {
  player.send(TrainHorses.MsgHorsesInfoRsp, {
    ...progressOf(player),
    maxHorseRole: bestTrainer(player),
    horseList: isOver(player) ? bringHorses(player) : pasture(player.role).horses,
    trainWin: !!trained(player.role).beaten,
  });
});

// ---- taming

/** The points that the bar of a horse can give, by the colours that it has. */
function pointsOf({ horseId }: Messages.Horse): number[] {
  const { colorid = 0 } = table('horse')[horseId];
  const pairs = setting(SETTING.tamingPoints).map(pair => pair.split(':').map(Number));
  const points: Record<number, number> = Object.fromEntries(pairs);
  return table('horsecolor')[colorid].color.map(color => points[color]);
}

answer(
  TrainHorses.MsgTrainReq,
  whileOpen(BUTTON.horses, (player, { pos, point = 0 }) => {
    const { role } = player;
    const own = trained(role);
    const horse = existing(pasture(role).horses.find(each => each.pos === pos));
    if (isOver(player) || horse.get) throw new Refusal(ErrorId.Missing);
    if (!pointsOf(horse).includes(point)) throw new Refusal();
    spend(player, COUNTER.taming);
    const { limit = 0, reward = 0 } = table('horse')[horse.horseId];
    horse.point = Math.min(limit, horse.point + point);
    horse.get = horse.point === limit;
    own.points += point;
    if (horse.get) trade(player, { give: rewardsOf(reward) });
    const { horseId: _, ...state } = horse;
    player.send(TrainHorses.MsgTrainRsp, { ...state, multiple, ...progressOf(player) });
  }),
);

answer(
  TrainHorses.MsgTrainListReq,
  whileOpen(BUTTON.horses, player => {
    trade(player, { take: [{ id: CURRENCY.gold, count: numbersIn(SETTING.horsesPrice)[0] }] });
    player.send(TrainHorses.MsgTrainListRsp, { list: bringHorses(player) });
  }),
);

answer(
  TrainHorses.MsgTrainOneKeyRwdReq,
  whileOpen(BUTTON.horses, player => {
    const own = trained(player.role);
    const { horselv } = progressOf(player);
    const levels = Object.entries(table('horsepass')).filter(([id]) => own.claimed <= +id && +id < horselv);
    trade(player, { give: totals(levels.flatMap(([, { reward = 0 }]) => rewardsOf(reward))) });
    own.claimed = horselv;
    player.send(TrainHorses.MsgTrainRwdInfoRsp, { curhorselv: horselv, multiple });
  }),
);

// ---- the lord of a level and his riders

function ridersOf(level: number) {
  const strength = grown(troop(TEAM), wallOf(pastureStage(level) - EASIER));
  const riders = troop(table('horsepass')[level].robotid!);
  return riders.map((rider, place) => ({ ...rider, attributes: strength[place].attributes }));
}

/** Gives what a victory brings. */
function win(player: Player, horselv: number): Common.Reward[] {
  const own = trained(player.role);
  const time = player.realm.clock.seconds();
  own.beaten = horselv;
  own.victories = [...own.victories, { horselv, time, multiple }].slice(-VICTORIES_KEPT);
  const spoils = rewardsOf(table('horsepass')[horselv].winreward!);
  trade(player, { give: spoils });
  return spoils;
}

/** A defeat costs no try. */
answer(
  TrainHorses.MsgTrainBattleReq,
  whileOpen(BUTTON.horses, player => {
    const { role, realm } = player;
    const { horselv } = progressOf(player);
    if (!counter(player, COUNTER.horses).today) throw new Refusal(ErrorId.UsedUp);
    const { report } = fight(armyOf(role), ridersOf(horselv), { type: BATTLE.horses, random: realm.random });
    if (report.result === Result.Won) {
      spend(player, COUNTER.horses);
      win(player, horselv);
    }
    player.send(proto.History.MsgBattleRsp, report);
  }),
);

/** The last lord who has fallen, while the next one is too strong. */
answer(
  TrainHorses.MsgTrainMopUpReq,
  whileOpen(BUTTON.horses, player => {
    const { beaten } = trained(player.role);
    if (!beaten) throw new Refusal();
    spend(player, COUNTER.horses);
    showGains(player, win(player, beaten));
  }),
);

answer(TrainHorses.MsgTrainLogReq, player => {
  const { victories } = trained(player.role);
  player.send(TrainHorses.MsgTrainLogRsp, { serLog: latestVictories(player), ownLog: victories });
});
