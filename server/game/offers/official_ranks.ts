/*
 * Turns the yuan that a role has paid into a rank, and the rank into higher incomes, longer
 * marches and one reward for each rank. The rank itself is not stored: it is worked out from the
 * payments whenever it is asked for, and only the rewards taken are kept. Players hear of their
 * ranks and shares when they are greeted and after each purchase.
 */
import type { Common } from '../../../content/made/messages';
import { BUTTON } from '../../../content/names';
import { WHOLE } from '../../../content/rules/attributes';
import { GROUP_BONUS, groupOf, HOURS_AWAY, OFFICE, OFFICES, type OfficeKind } from '../../../content/rules/offices';
import { seen } from '../../world/people/seen';
import { part, type Role } from '../../world/roles';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { greet } from '../arrival';
import { readRewards, showGains } from '../goods/gains';
import { trade } from '../goods/trade';
import { gives } from '../goods/ways';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { READY, TAKEN, WAITING } from './claims';
import { onPurchase, paidSince } from './purchases';

gives(BUTTON.ministry, 'officialrank.reward');

declare module '../../world/people/person' {
  interface Person {
    /** officialrank row, 0 for none. */
    readonly office: number;
  }
}

const { OfficialRank } = proto;
const PERCENT = 100;

/** Ranks whose reward was taken. */
const court = part('officialRanks', () => ({ rewarded: [] as number[] }));

/**
 * Counts the prices that are reached, so 30 yuan, the price of the second rank, give 2. `highest`
 * takes that many offices from the front, which holds as long as OFFICES rise in price.
 */
const rankFor = (yuan: number) => OFFICES.filter(({ price }) => price <= yuan).length;
const rankOf = (role: Role) => rankFor(paidSince(role));

/** Who of the world's people lives faster than others has paid for it. */
const YUAN_A_DAY = 30;
// A pace of 1.5 on day 20 stands for 0.5 * 30 * 20 = 300 yuan; a pace of 1 or less for none.
seen('office', rankOf, ({ life }) => rankFor(Math.max(0, life.pace - 1) * YUAN_A_DAY * life.day));

// ---- what a rank raises

/** The highest rank of a kind counts. */
const highest = (role: Role, kind: OfficeKind) =>
  Math.max(0, ...OFFICES.slice(0, rankOf(role)).flatMap(office => (office.kind === kind ? office.value : [])));

/** What a role's ranks make of an income. */
export const officeShare = (role: Role, kind: OfficeKind): number => 1 + highest(role, kind) / PERCENT;

/** The same for what the march brings while somebody looks. */
export const marchShare = (role: Role): number => 1 + (GROUP_BONUS[groupOf(rankOf(role)) - 1] ?? 0) / PERCENT;

/** For how many hours the march goes on while nobody looks. */
export const hoursAway = (role: Role): number => Math.max(HOURS_AWAY, highest(role, OFFICE.hoursAway));

/**
 * Rounding to three places comes before the floor, since 100 * 1.15 is 114.99999999999999 in
 * floating point and would lose a whole unit.
 */
export const raised = (things: readonly Common.Reward[], share: number): Common.Reward[] =>
  things.map(({ id, count }) => ({ id, count: Math.floor(Number((count * share).toFixed(3))) }));

function tellMultiples(player: Player): void {
  const list = Object.values(OFFICE).map(type => ({
    type,
    multiple: type === OFFICE.hoursAway ? hoursAway(player.role) : Math.round(WHOLE * officeShare(player.role, type)),
  }));
  player.send(OfficialRank.MsgOfficialMultipleRsp, { list });
}
greet(tellMultiples);

// ---- the ladder

const stateOf = ({ role }: Pick<Player, 'role'>) => ({
  recharge: paidSince(role),
  awdStatus: OFFICES.map((_, place) => {
    const id = place + 1;
    const isTaken = court(role).rewarded.includes(id);
    // Taken goes before ready, for a rank stays reached after its reward is gone.
    return { id, status: isTaken ? TAKEN : id <= rankOf(role) ? READY : WAITING };
  }),
});
greet(player => player.send(OfficialRank.MsgOfficialRankInfoRsp, stateOf(player)));

onPurchase(player => {
  player.send(OfficialRank.MsgOfficialRankInfoRsp, stateOf(player));
  tellMultiples(player);
});

answer(OfficialRank.MsgGetOfficialRankReq, (player, { id = 0 }) => {
  const { awdStatus } = stateOf(player);
  // The id comes from the client. Those outside the ladder, such as 0, have no state and stop
  // here, before the table is read.
  if (awdStatus[id - 1]?.status !== READY) throw new Refusal(ErrorId.NoReward);
  const list = readRewards(table('officialrank')[id].reward!);
  trade(player, { give: list });
  // Marked after the trade, so a trade that throws leaves the reward to be claimed, and before the
  // state is told.
  court(player.role).rewarded.push(id);
  player.send(OfficialRank.MsgOfficialRankInfoRsp, stateOf(player));
  showGains(player, list);
});
