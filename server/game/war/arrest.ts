import type { Common } from '../../../content/made/messages';
import { BATTLE, BUTTON, COUNTER } from '../../../content/names';
import { ARREST_HP } from '../../../content/rules/bosses';
import type { WorldbossRow } from '../../../content/tables/war/trials.rows';
import { DAY, SECOND } from '../../world/clock';
import type { Person } from '../../world/people/person';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { eachMinute } from '../arrival';
import { fight } from '../battle/fight';
import { armyOf, grown, troop } from '../battle/lineups';
import { damageDone, lengthOf } from '../battle/tally';
import { rewardsOf, showGains } from '../goods/gains';
import { trade } from '../goods/trade';
import { ownHero } from '../heroes/team';
import { spend } from '../main/counts';
import { isFunctionOpen, whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { blowsOf, payRanks, type SharedBoss, strike, wound } from './shared_boss';

const HOUR = 3600;
const A_DAY = DAY / SECOND;
/** A boss that was defeated is back after this. */
const REVIVAL = HOUR / 2;
/** So often the world's people have a try; at night they sleep. */
const PAUSE = 4 * HOUR;
const AWAKE = [8, 23];
const CHINA_AHEAD = 8;
/** Keeps neighbours apart. */
const TURN = 977;

interface Outlaw extends SharedBoss {
  /** When it is back, in seconds; 0 while it lives. */
  expired: number;
}

const fullOf = ({ hp = 0 }: WorldbossRow): Outlaw => ({ hp, roleList: [], expired: 0 });
const fits = ({ lvlimit: [from, to] = [0, 0] }: WorldbossRow, level: number) => from <= level && level <= to;

/** When somebody has tried since a second. */
function momentsOf({ roleId }: Person, after: number, until: number): number[] {
  const moments: number[] = [];
  for (let round = Math.floor(after / PAUSE); round * PAUSE <= until; round++) {
    const second = round * PAUSE + ((TURN * roleId) % PAUSE);
    const hour = (second / HOUR + CHINA_AHEAD) % 24;
    if (AWAKE[0] <= hour && hour < AWAKE[1]) moments.push(second);
  }
  return moments;
}

/** All bosses of the player's server, after whatever the world's people did to them meanwhile. */
function outlaws({ realm, game, serverId }: Player): Record<number, Outlaw> {
  const now = realm.clock.seconds();
  const all = realm.disk.open(`arrests/${serverId}`, () => ({ until: 0, bosses: {} as Record<number, Outlaw> }));
  const rows = Object.values(table('worldboss'));
  for (const row of rows) all.bosses[row.id] ??= fullOf(row);
  const after = Math.max(all.until, now - A_DAY);
  // who has not come yet has other things to do
  const people = now > after ? realm.people.on(serverId).filter(({ isPlayed }) => !isPlayed) : [];
  for (const blow of blowsOf(people, after, now, person => momentsOf(person, after, now))) {
    const row = rows.find(each => fits(each, blow.person.lv));
    if (!row) continue;
    revive(all.bosses, row, blow.second);
    const boss = all.bosses[row.id];
    if (boss.expired) continue;
    strike(boss, blow);
    if (!boss.hp) fall(game, boss, row, blow.second);
  }
  for (const row of rows) revive(all.bosses, row, now);
  all.until = now;
  return all.bosses;
}

function revive(bosses: Record<number, Outlaw>, row: WorldbossRow, second: number): void {
  const { expired } = bosses[row.id];
  if (expired && expired <= second) bosses[row.id] = fullOf(row);
}

function fall(game: Player['game'], boss: Outlaw, row: WorldbossRow, second: number): void {
  boss.expired = second + REVIVAL;
  const rewards = Object.values(table('bossrankrwd')).filter(({ bossid }) => bossid === row.id);
  payRanks(game, boss, row.name ?? '', rewards);
}

const record = (id: number, { hp, expired, roleList }: Outlaw): Common.Boss => ({
  ...{ id, type: 0, hp, status: 0 },
  ...{ expired, roleList },
});

function tellAll(player: Player): void {
  const bosses = Object.entries(outlaws(player)).map(([id, boss]) => record(Number(id), boss));
  player.send(proto.WorldBoss.MsgWorldBossInfoRsp, { bossInfo: bosses });
}

answer(proto.WorldBoss.MsgWorldBossInfoReq, tellAll);
/** What others do to the one whom the player can fight. */
eachMinute(player => {
  if (!isFunctionOpen(player, BUTTON.arrest)) return;
  const row = Object.values(table('worldboss')).find(each => fits(each, ownHero(player.role).lv));
  if (!row) return;
  player.send(proto.WorldBoss.MsgUpdateOneBossDataPsp, { bossInfo: record(row.id, outlaws(player)[row.id]) });
});

/** However it ends, it was worth it. */
answer(
  proto.WorldBoss.MsgBossBattleReq,
  whileOpen(BUTTON.arrest, (player, { id = 0 }) => {
    const { role, realm, game, serverId } = player;
    const row = table('worldboss')[id];
    const boss = outlaws(player)[id];
    if (!row || !fits(row, ownHero(role).lv) || boss.expired) throw new Refusal(ErrorId.Gone);
    spend(player, COUNTER.arrest);
    const { hp: full = 0, name = '', robotid = 0, reward = 0 } = row;
    const [outlaw] = grown(troop(robotid), full / ARREST_HP);
    const enemy = { ...outlaw, look: { ...outlaw.look, name }, hp: boss.hp };
    const { report } = fight(armyOf(role), [enemy], {
      type: BATTLE.arrest,
      random: realm.random,
      isVictory: () => true,
    });
    const beginTime = realm.clock.seconds();
    wound(boss, role, damageDone(report), { beginTime, time: lengthOf(report) });
    if (!boss.hp) fall(game, boss, row, beginTime);
    const gains = rewardsOf(reward);
    trade(player, { give: gains });
    player.send(proto.History.MsgBattleRsp, report);
    showGains(player, gains, BATTLE.arrest);
    for (const other of game.playersOn(serverId)) {
      other.send(proto.WorldBoss.MsgUpdateOneBossDataPsp, { bossInfo: record(id, boss) });
    }
  }),
);
