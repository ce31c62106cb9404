import type { Common, DailyPass } from '../../../content/made/messages';
import { BUTTON, CURRENCY, SETTING } from '../../../content/names';
import { DAILY_DUNGEONS, DAILY_TRIES, dungeonReward } from '../../../content/rules/dungeons';
import { wallOf } from '../../../content/rules/walls';
import { part } from '../../world/roles';
import { rowsBy } from '../../world/row_index';
import { numbersIn } from '../../world/tables';
import { answer } from '../answers';
import { eachMorning } from '../arrival';
import { armyOf } from '../battle/armies';
import { fight, Result } from '../battle/fight';
import { grown, troop } from '../battle/lineups';
import { deed } from '../deeds';
import { multiplied, showGains } from '../goods/gains';
import { trade } from '../goods/trade';
import { gives } from '../goods/ways';
import { ownHero } from '../heroes/team';
import { spend } from '../main/counts';
import { campaign } from '../main/progress';
import { whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';

gives(BUTTON.dailyDungeons, DAILY_DUNGEONS);

/** The counters of further tries and the battles have the dungeon's number and this. */
const COUNTERS = 4;
const BATTLES = 3;
/** `robotpool` rows: who is there, as strong as one measure. */
const GARRISONS = 20_000;
/** They are a little weaker than the stage that opens their level. */
const EASIER = 5;

interface Dungeon {
  lv: number;
  /** This level was won before, and can be swept. */
  win: boolean;
  left: number;
  /** When something was last used or bought. */
  day: number;
  /** The day on which the next level was too hard: until the morning the one before it is swept. */
  lost?: number;
}

const dungeons = part('dailyDungeons', () => ({
  list: {} as Record<number, Dungeon>,
  /** What the latest battle brought, until its end has been seen. */
  unseen: [] as Common.Reward[],
}));

const levelOf = rowsBy('dailypass', 'type', 'lv');

const isReached = ({ role }: Player, type: number, lv: number) =>
  (levelOf(type, lv)?.condition ?? Number.POSITIVE_INFINITY) <= campaign(role).passLv;

/**
 * As it is now: tries come back each morning, and what was bought beyond them stays. The next level follows as soon as
 * it may.
 */
function dungeonOf(player: Player, type: number): Dungeon {
  const today = player.realm.clock.day();
  const { lv, win, left, day, lost } = dungeons(player.role).list[type] ?? {
    lv: 1,
    win: false,
    left: DAILY_TRIES,
    day: today,
  };
  const moves = win && lost !== today && isReached(player, type, lv + 1);
  return {
    lv: moves ? lv + 1 : lv,
    win: win && !moves,
    left: day === today ? left : Math.max(left, DAILY_TRIES),
    day: today,
    lost,
  };
}

const all = (player: Player): DailyPass.Daily[] =>
  DAILY_DUNGEONS.map((_, index) => {
    const { lv, win, left: count } = dungeonOf(player, index + 1);
    return { type: index + 1, lv, count, win };
  });

const tellAll = (player: Player) => player.send(proto.DailyPass.MsgDailyPassRsp, { list: all(player) });

answer(proto.DailyPass.MsgDailyPassReq, tellAll);
eachMorning(tellAll);

/** Refuses who cannot go there now. */
function enter(player: Player, type: number): Dungeon {
  const dungeon = dungeonOf(player, type);
  if (!isReached(player, type, dungeon.lv)) throw new Refusal();
  if (!dungeon.left) throw new Refusal(ErrorId.UsedUp);
  return dungeon;
}

/** A defeat costs nothing. */
answer(
  proto.DailyPass.MsgDailyPassBattleReq,
  whileOpen(BUTTON.dailyDungeons, (player, { type = 0 }) => {
    const { role, realm } = player;
    const dungeon = enter(player, type);
    const { condition = 0 } = levelOf(type, dungeon.lv)!;
    const enemies = grown(troop(GARRISONS + type), wallOf(condition - EASIER));
    const { report } = fight(armyOf(role), enemies, { type: type + BATTLES, random: realm.random });
    const isWon = report.result === Result.Won;
    const mine = dungeons(role);
    mine.unseen = isWon ? dungeonReward(type, dungeon.lv, condition) : [];
    trade(player, { give: mine.unseen });
    if (isWon) {
      mine.list[type] = { ...dungeon, win: true, left: dungeon.left - 1 };
      deed(player, 'dungeon');
    } else if (dungeon.lv > 1 && !dungeon.win)
      mine.list[type] = { ...dungeon, lv: dungeon.lv - 1, win: true, lost: dungeon.day };
    player.send(proto.History.MsgBattleRsp, report);
  }),
);

answer(proto.DailyPass.MsgEndDailyPassReq, (player, { type = 0 }) => {
  const mine = dungeons(player.role);
  player.send(proto.DailyPass.MsgEndDailyPassRsp, { list: all(player) });
  if (mine.unseen.length) showGains(player, mine.unseen, type + BATTLES);
  mine.unseen = [];
});

answer(
  proto.DailyPass.MsgMopUpReq,
  whileOpen(BUTTON.dailyDungeons, (player, { type = 0 }) => {
    const dungeon = enter(player, type);
    if (!dungeon.win || ownHero(player.role).lv < numbersIn(SETTING.sweepingLevel)[0]) throw new Refusal();
    const once = dungeonReward(type, dungeon.lv, levelOf(type, dungeon.lv)!.condition!);
    const list = multiplied(once, dungeon.left);
    trade(player, { give: list });
    dungeons(player.role).list[type] = { ...dungeon, left: 0 };
    deed(player, 'dungeon', dungeon.left);
    showGains(player, list, type + BATTLES);
    tellAll(player);
  }),
);

answer(
  proto.DailyPass.MsgDailyPassBuyCountReq,
  whileOpen(BUTTON.dailyDungeons, (player, { type = 0, count = 0 }) => {
    if (!isReached(player, type, 1) || count < 1) throw new Refusal();
    const dungeon = dungeonOf(player, type);
    spend(player, type + COUNTERS, count);
    trade(player, { take: [{ id: CURRENCY.gold, count: count * numbersIn(SETTING.dungeonPrice)[1] }] });
    dungeons(player.role).list[type] = { ...dungeon, left: dungeon.left + count };
    player.send(proto.DailyPass.MsgDailyPassBuyCountRsp, { type, count });
  }),
);
