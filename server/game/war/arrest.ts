/*
 * Runs bosses that a whole server fights together, each for a range of levels. Players strike
 * through a request and the world's people through a daytime schedule; both lower the same stored
 * hp, and whoever brings it to 0 triggers `fall`, which pays by rank and sets the time of return.
 * Everything reads the bosses through `outlaws`, which revives those that are due, so no timer is
 * needed for that. The fighter hears the result at once, the server a second later.
 */
import type { Common } from '../../../content/made/messages';
import { BATTLE, BUTTON, COUNTER } from '../../../content/names';
import { ARREST_HP } from '../../../content/rules/bosses';
import { HOUR } from '../../../content/rules/time';
import type { WorldbossRow } from '../../../content/tables/war/trials.rows';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { appointment } from '../appointments';
import { eachMinute } from '../arrival';
import { grown, troop } from '../battle/lineups';
import { deed } from '../deeds';
import { happens, minutes, type Server } from '../diary';
import { rewardsOf, showGains } from '../goods/gains';
import { trade } from '../goods/trade';
import { gives } from '../goods/ways';
import { ownHero } from '../heroes/team';
import { spend } from '../main/counts';
import { isFunctionOpen, whileOpen } from '../openings';
import { type Player, tellAll } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { assault, comers, payRanks, ranked, type SharedBoss, strike } from './shared_boss';

const { WorldBoss } = proto;

gives(BUTTON.arrest, 'worldboss.reward', 'bossrankrwd.reward');

/** A boss that was defeated is back after this. */
const REVIVAL = HOUR / 2;
/** So often the world's people have a try, in minutes; at night they sleep. */
const PAUSE = 240;
const AWAKE = minutes(8 * HOUR, 23 * HOUR);

interface Outlaw extends SharedBoss {
  /** When it is back, in seconds; 0 while it lives. */
  expired: number;
}

const fullOf = ({ hp = 0 }: WorldbossRow): Outlaw => ({ hp, roleList: [], expired: 0 });
/**
 * Both ends of the range belong to it. A row without a range fits level 0 only.
 */
const fits = ({ lvlimit: [from, to] = [0, 0] }: WorldbossRow, level: number) => from <= level && level <= to;

/** All bosses of a server. */
function outlaws({ realm, serverId }: Server): Record<number, Outlaw> {
  const now = realm.clock.seconds();
  const { bosses } = realm.disk.open(`arrests/${serverId}`, () => ({ bosses: {} as Record<number, Outlaw> }));
  for (const row of Object.values(table('worldboss'))) {
    // A boss that was never stored counts as due now, so the first reader creates it at full hp.
    // One that lives has 0 and is left alone.
    const { expired } = bosses[row.id] ?? { expired: now };
    // A boss that falls at second 10000 is due at 11800; the first call from then on replaces it,
    // with an empty `roleList`.
    if (expired && expired <= now) bosses[row.id] = fullOf(row);
  }
  return bosses;
}

/** Once everybody has had a try it does not matter what was before. */
happens({
  at: AWAKE,
  latest: PAUSE,
  act(server) {
    const now = server.realm.clock.seconds();
    const bosses = outlaws(server);
    for (const person of comers(server, PAUSE)) {
      const row = Object.values(table('worldboss')).find(each => fits(each, person.lv));
      // This is checked anew for each person: once somebody has felled the boss in this loop, the
      // rest pass it by.
      if (!row || bosses[row.id].expired) continue;
      strike(bosses[row.id], person, now);
      if (!bosses[row.id].hp) fall(server, bosses[row.id], row, now);
    }
  },
});

function fall(server: Server, boss: Outlaw, row: WorldbossRow, second: number): void {
  // From here on the boss counts as defeated, and fights are refused until `outlaws` replaces it.
  boss.expired = second + REVIVAL;
  const rewards = Object.values(table('bossrankrwd')).filter(({ bossid }) => bossid === row.id);
  payRanks(server, boss, row.name ?? '', rewards);
}

const record = (id: number, boss: Outlaw): Common.Boss => ({
  id,
  type: 0,
  hp: boss.hp,
  status: 0,
  expired: boss.expired,
  roleList: ranked(boss),
});

/**
 * The boss is read when the message is made, so delayed news shows its latest state, not that of
 * the fight which caused it.
 */
const newsOf = (server: Server, id: number) => ({ bossInfo: record(id, outlaws(server)[id]) });

function tellBosses(player: Player): void {
  // Keys of an object are strings, but the record needs a number.
  const bosses = Object.entries(outlaws(player)).map(([id, boss]) => record(Number(id), boss));
  player.send(WorldBoss.MsgWorldBossInfoRsp, { bossInfo: bosses });
}

answer(WorldBoss.MsgWorldBossInfoReq, tellBosses);

/** What others do to the one whom the player can fight. */
eachMinute(player => {
  if (!isFunctionOpen(player, BUTTON.arrest)) return;
  // The level of the player's own hero decides, as it does when a fight is asked for.
  const row = Object.values(table('worldboss')).find(each => fits(each, ownHero(player.role).lv));
  if (!row) return;
  player.send(WorldBoss.MsgUpdateOneBossDataPsp, newsOf(player, row.id));
});

/** Hundreds may fight one at the same time: the others hear of all that happens in a moment at once. */
const news = appointment('outlaw', (server, id) => {
  tellAll(server.game.playersOn(server.serverId), WorldBoss.MsgUpdateOneBossDataPsp, newsOf(server, id));
});

/** However it ends, it was worth it. */
answer(
  WorldBoss.MsgBossBattleReq,
  whileOpen(BUTTON.arrest, (player, { id = 0 }) => {
    const { role, realm } = player;
    const row = table('worldboss')[id];
    const boss = outlaws(player)[id];
    // An unknown id, a boss for other levels and a defeated one get the same answer.
    if (!row || !fits(row, ownHero(role).lv) || boss.expired) throw new Refusal(ErrorId.Gone);
    // Nothing is spent before the checks above, so a refused request costs no try.
    spend(player, COUNTER.arrest);
    deed(player, 'arrest');
    const { hp: full = 0, name = '', robotid = 0, reward = 0 } = row;
    // The factor comes from the row's full hp, not from what is left: a row with three times
    // `ARREST_HP` gives 3, however wounded the boss is.
    const [outlaw] = grown(troop(robotid), full / ARREST_HP);
    // Body and look are copied so that the name of the boss is not written into the troop's own
    // data.
    const body = { ...outlaw, look: { ...outlaw.look, name } };
    const report = assault(player, boss, { body, type: BATTLE.arrest });
    // `assault` has already lowered the shared hp, so 0 here means that this very fight felled the
    // boss.
    if (!boss.hp) fall(player, boss, row, realm.clock.seconds());
    const gains = rewardsOf(reward);
    trade(player, { give: gains });
    player.send(proto.History.MsgBattleRsp, report);
    showGains(player, gains, BATTLE.arrest);
    player.send(WorldBoss.MsgUpdateOneBossDataPsp, newsOf(player, id));
    // Everybody on the server is told, so the fighter gets the state a second time.
    news.set(player, id, realm.clock.seconds() + 1);
  }),
);
