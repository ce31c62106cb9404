import type { DigOre } from '../../../content/made/messages';
import { outcome } from '../../../content/rules/draws';
import type { Person } from '../../world/people/person';
import { endOfWork } from '../../world/people/presence';
import { dice } from '../../world/random';
import { part } from '../../world/roles';
import { setting, table } from '../../world/tables';
import { answer } from '../answers';
import { tellInTime } from '../arrival';
import { fight, Result } from '../battle/fight';
import { armyOf } from '../battle/lineups';
import { readRewards, showGains } from '../goods/gains';
import { GOLD } from '../goods/purse';
import { trade } from '../goods/trade';
import { spend } from '../main/counts';
import { whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';

const { DigOre: dig } = proto;
const BUTTON = 1032;
const [DIGS, ROBBERIES] = [11, 12];
const BATTLE = 10;
const HOUR = 3600;
/** Rows of `configvalue`: another draw, and the end at once, cost what stands second. */
const [DRAW, AT_ONCE] = [10051, 10052].map(row => Number(setting(row)[1]));
/** In percent, by `digore` row. */
const CHANCES: [ore: number, chance: number][] = [
  [1, 50],
  [2, 30],
  [3, 15],
  [4, 5],
];
/** Nobody can rob the best ore, or one that three have robbed. */
const GUARDED = 4;
const MOST_ROBBERS = 3;
const CLAIMED = 1;

type Robber = DigOre.Robber;

const mine = part('ore', () => ({
  /** `digore` row that was drawn; 0 for none. */
  quality: 0,
  /** 0: the next draw is free. */
  refresh: 0,
  /** What is dug; `id` 0 for nothing. */
  work: { id: 0, begun: 0, expired: 0, robList: [] as Robber[], isRaided: false },
  /** Whose ores the player sees, by their places. */
  targets: [] as number[],
  /** Robberies that the player has suffered from the world's people on a day. */
  suffered: { day: 0, count: 0 },
}));

// ---- the ores of all

/** Who has robbed the ores of the world's people: until when each is dug, by their owners. */
const robbed = ({ realm, serverId }: Player) =>
  realm.disk.open(`robbed/${serverId}`, () => ({ ores: {} as Record<number, { until: number; robList: Robber[] }> }));

/** What one of the world's people digs: there is always something. */
function workOf({ roleId }: Person, player: Player) {
  const id = outcome(CHANCES, dice(roleId)());
  const expired = endOfWork(roleId, table('digore')[id].expired ?? HOUR, player.realm.clock);
  const { until, robList } = robbed(player).ores[roleId] ?? {};
  return { id, expired, robList: until === expired ? robList! : [] };
}

/** The ore of somebody, if there is one in work. */
function oreOf(player: Player, person: Person): DigOre.Ore | undefined {
  const { roleId, name, lv, aname } = person;
  const role = player.realm.roles.byId(roleId);
  const { id, expired, robList } = role ? mine(role).work : workOf(person, player);
  const isDigging = id > 0 && expired > player.realm.clock.seconds();
  return isDigging ? { id, roleId, name, lv, aname, expired, robList } : undefined;
}

function targets(player: Player): DigOre.Ore[] {
  const { role, realm } = player;
  if (!mine(role).targets.length) mine(role).targets = realm.people.near(role).map(({ roleId }) => roleId);
  const people = mine(role).targets.flatMap(roleId => realm.people.byId(roleId) ?? []);
  const ores = people.flatMap(person => oreOf(player, person) ?? []);
  // places are counted in what the player sees
  if (ores.length < mine(role).targets.length) mine(role).targets = ores.map(({ roleId }) => roleId);
  return ores;
}

const TARGETS = 5;
/** The power of who is offered, as a part of the player's own. */
const [WEAKEST, STRONGEST] = [0.6, 1.3];

function findOthers(player: Player): void {
  const { role, realm, serverId } = player;
  const { power } = realm.people.byId(role.roleId)!;
  const others = realm.people.on(serverId).filter(({ roleId }) => roleId !== role.roleId);
  const fits = ({ power: other }: Person) => other >= WEAKEST * power && other <= STRONGEST * power;
  const equals = others.filter(person => fits(person) && oreOf(player, person));
  const chosen = equals.map(({ roleId }) => ({ roleId, place: realm.random() }));
  chosen.sort((one, other) => one.place - other.place);
  mine(role).targets = chosen.slice(0, TARGETS).map(({ roleId }) => roleId);
}

function ownOres({ role, realm }: Player): DigOre.Ore[] {
  const { id, expired, robList } = mine(role).work;
  if (!id) return [];
  const { roleId, name, lv, aname } = realm.people.byId(role.roleId)!;
  return [{ id, roleId, name, lv, aname, expired, robList }];
}

answer(dig.MsgOreInfoReq, player => {
  const { quality, refresh } = mine(player.role);
  endWork(player);
  player.send(dig.MsgOreInfoRsp, { quality, refresh, oreList: ownOres(player), tarList: targets(player) });
});

answer(dig.MsgOnTimeRefreshReq, player => player.send(dig.MsgOnTimeRefreshRsp, { list: targets(player) }));

answer(dig.MsgRefreshOreReq, player => {
  findOthers(player);
  player.send(dig.MsgRefreshOreRsp, { list: targets(player) });
});

// ---- digging

const isDigging = ({ role, realm }: Player) => mine(role).work.expired > realm.clock.seconds();

answer(
  dig.MsgRefreshQualityReq,
  whileOpen(BUTTON, player => {
    const { role, realm } = player;
    if (mine(role).work.id) throw new Refusal(ErrorId.Unavailable);
    if (mine(role).refresh) trade(player, { take: [{ id: GOLD, count: DRAW }] });
    const quality = outcome(CHANCES, realm.random());
    Object.assign(mine(role), { quality, refresh: 1 });
    player.send(dig.MsgRefreshQualityRsp, { quality });
  }),
);

function begin(player: Player, id: number): void {
  const { role, realm } = player;
  const row = table('digore')[id];
  if (!row || mine(role).work.id) throw new Refusal(ErrorId.Unavailable);
  spend(player, DIGS);
  const begun = realm.clock.seconds();
  mine(role).work = { id, begun, expired: begun + (row.expired ?? 0), robList: [], isRaided: false };
  player.send(dig.MsgUpdateDigOreRsp, { list: ownOres(player), type: 0 });
}

answer(
  dig.MsgDigOreReq,
  whileOpen(BUTTON, (player, { id = 0 }) => {
    if (id !== mine(player.role).quality) throw new Refusal(ErrorId.NothingChosen);
    begin(player, id);
  }),
);

answer(
  dig.MsgCostDigOreReq,
  whileOpen(BUTTON, (player, { id = 0 }) => {
    trade(player, { take: [{ id: GOLD, count: table('digore')[id]?.costgold ?? 0 }] });
    begin(player, id);
  }),
);

answer(dig.MsgQuickDigReq, player => {
  const { work } = mine(player.role);
  const now = player.realm.clock.seconds();
  if (!isDigging(player) || 2 * (work.expired - now) < work.expired - work.begun) {
    throw new Refusal(ErrorId.Unavailable);
  }
  trade(player, { take: [{ id: GOLD, count: AT_ONCE }] });
  work.expired = now;
  endWork(player);
  player.send(dig.MsgUpdateDigOreRsp, { list: ownOres(player), type: 0 });
});

/** The ore is dug out: the player hears of it, and of who came by meanwhile. */
tellInTime(
  player => (isDigging(player) ? 0 : mine(player.role).work.expired),
  player => {
    endWork(player);
    const { id, robList } = mine(player.role).work;
    if (id) player.send(dig.MsgDigOreExpireRsp, { id, robList });
  },
);

answer(dig.MsgGetOreRewardReq, player => {
  const { role } = player;
  endWork(player);
  const { id, robList } = mine(role).work;
  if (!id || isDigging(player)) throw new Refusal(ErrorId.NoReward);
  const { reward0, reward1, reward2, reward3 } = table('digore')[id];
  const list = readRewards([reward0, reward1, reward2, reward3][robList.length]!);
  trade(player, { give: list });
  const work = { id: 0, begun: 0, expired: 0, robList: [], isRaided: false };
  Object.assign(mine(role), { quality: 0, refresh: 0, work });
  player.send(dig.MsgUpdateDigOreRsp, { list: [], type: CLAIMED });
  showGains(player, list);
});

// ---- robberies

function rob(player: Player, { roleId, expired, robList = [] }: DigOre.Ore): void {
  const { role, realm } = player;
  const all = [...robList, { roleId: role.roleId, name: role.name }];
  const owner = realm.roles.byId(roleId);
  if (owner) {
    mine(owner).work.robList = all;
    return;
  }
  const { ores } = robbed(player);
  for (const [id, { until }] of Object.entries(ores)) if (until < realm.clock.seconds()) delete ores[Number(id)];
  ores[roleId] = { until: expired, robList: all };
}

answer(
  dig.MsgOreBattleReq,
  whileOpen(BUTTON, (player, { pos = 0 }) => {
    const { role, realm } = player;
    const owner = realm.people.byId(mine(role).targets[pos - 1]);
    const ore = owner && oreOf(player, owner);
    const robList = ore?.robList ?? [];
    const isFree = robList.length < MOST_ROBBERS && !robList.some(({ roleId }) => roleId === role.roleId);
    if (!ore || ore.id === GUARDED || !isFree) throw new Refusal(ErrorId.Unavailable);
    spend(player, ROBBERIES);
    const { report } = fight(armyOf(role), owner.army(), { type: BATTLE, random: realm.random });
    if (report.result === Result.Won) {
      rob(player, ore);
      trade(player, { give: readRewards(table('digore')[ore.id].robreward ?? []) });
    }
    player.send(proto.History.MsgBattleRsp, report);
  }),
);

/** The world's people try it, too: so often an hour, and at most twice a day with success. */
const RAIDS_AN_HOUR = 0.25;
const MOST_SUFFERED = 2;
/** They choose somebody who is a little stronger. */
const RAIDERS = [0.7, 1];

/** Whoever came by while the ore was dug has come by now. */
function endWork(player: Player): void {
  const { role, realm, serverId } = player;
  const { work } = mine(role);
  if (!work.id || work.isRaided || isDigging(player)) return;
  work.isRaided = true;
  if (work.id === GUARDED) return;
  const day = realm.clock.day();
  if (mine(role).suffered.day !== day) mine(role).suffered = { day, count: 0 };
  const { suffered } = mine(role);
  const { power } = realm.people.byId(role.roleId)!;
  const raiders = realm.people.on(serverId).filter(({ roleId, power: other }) => {
    const share = other / power;
    return !realm.roles.byId(roleId) && share >= RAIDERS[0] && share <= RAIDERS[1];
  });
  for (let hour = 0; hour < (work.expired - work.begun) / HOUR; hour++) {
    const isFree = work.robList.length < MOST_ROBBERS && suffered.count < MOST_SUFFERED;
    if (!isFree || !raiders.length || realm.random() > RAIDS_AN_HOUR) continue;
    const [raider] = raiders.splice(Math.floor(realm.random() * raiders.length), 1);
    const { report } = fight(raider.army(), armyOf(role), { type: BATTLE, random: realm.random });
    if (report.result !== Result.Won) continue;
    work.robList.push({ roleId: raider.roleId, name: raider.name });
    suffered.count++;
  }
}
