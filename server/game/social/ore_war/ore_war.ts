/*
 * Answers what clients ask and do in the ore war: look at cities, garrisons and fights, enter a
 * city, fetch gold and attack. The handlers that change something first throw a Refusal for
 * whatever forbids it, then change the stay, the counters or the purse, and at last send the new
 * state through tellCities or tellGarrison. Stays and yields are kept by the garrisons module,
 * fights by strikes.
 */
import { BUTTON, COUNTER, CURRENCY } from '../../../../content/names';
import { ENTRY, ORE_WAR_STAGE } from '../../../../content/rules/ore_war';
import { seenOf } from '../../../world/people/seen';
import { table } from '../../../world/tables';
import { answer } from '../../answers';
import { trade } from '../../goods/trade';
import { gives } from '../../goods/ways';
import { counter, spend } from '../../main/counts';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, existing, Refusal } from '../../refusal';
import { membership } from '../legion/membership';
import { cityIds, specialCities, timesNow } from './cities';
import { beginDay } from './course';
import { enter, garrison, holderOf, oreWar, payOut, roomIn, stayOf, yieldOf } from './garrisons';
import { fightsOf, ORDERS, strike, TROOPS, troopsOf } from './strikes';

gives(BUTTON.legion, CURRENCY.gold);

const { AllianceOreWar } = proto;
/** Who holds a city, as the client counts: another legion, the own one, nobody because of a truce. */
enum Power {
  /**
   * Clients get these as numbers from 0 to 3, so the order must not change.
   */
  Free,
  Others,
  Own,
  Truce,
}
/** How often somebody attacks at once. */
const ATTACKS = [1, 5];

/**
 * Guards entering and attacking. Fetching gold does without it, so somebody who has left the
 * legion can still collect what was dug.
 */
function refuseStrangers({ role }: Player): void {
  if (!membership(role).aid) throw new Refusal(ErrorId.NoLegion);
  if (seenOf(role, 'passLv') < ORE_WAR_STAGE) throw new Refusal(ErrorId.Closed);
}

/** What a player can fetch: whole pieces of gold. */
function profitOf(player: Player): number {
  const stay = stayOf(player, player.role.roleId);
  if (!stay) return 0;
  const since = stay.city
    ? yieldOf(player, stay.city).find(({ stay: { roleId } }) => roleId === stay.roleId)
    : undefined;
  // The stay holds gold already credited, and the city adds what has come since. Rounding comes
  // after the sum: 2.6 and 0.7 give 3, not 2.
  return Math.floor(stay.gold + (since?.gold ?? 0));
}

// ---- what players see

function tellCities(player: Player): void {
  // Comes before anything else is read, so that what it changes shows in this very answer.
  beginDay(player);
  const { clock } = player.realm;
  const { aid } = membership(player.role);
  const { truce, rich } = specialCities(player);
  const times = timesNow(player.realm);
  const list = cityIds.map(id => {
    const members = garrison(player, id);
    const holder = holderOf(player, id, members);
    const held = holder ? (holder.aid === aid ? Power.Own : Power.Others) : Power.Free;
    // A truce hides who holds the city in powerStatus, though aname still names the holder. A city
    // without a holder is Free and has an empty name.
    return {
      id,
      proStatus: id === rich && times > 1 ? times : 0,
      peoStatus: Number(roomIn(id, members) <= 0),
      powerStatus: id === truce ? Power.Truce : held,
      roleNum: members.length,
      aname: holder?.aname ?? '',
    };
  });
  player.send(AllianceOreWar.MsgOreCityInfoRsp, {
    times: clock.startOf(clock.day() + 1),
    cityId: stayOf(player, player.role.roleId)?.city ?? 0,
    roleData: [{ getGlod: profitOf(player) }],
    list,
  });
}
answer(AllianceOreWar.MsgOreCityInfoReq, tellCities);

function tellGarrison(player: Player, id: number): void {
  const members = garrison(player, id);
  // The shares are summed unrounded and floored once with what was brought before, so fractions of
  // several members can add up to a whole piece.
  const latest = yieldOf(player, id, members).reduce((sum, { gold }) => sum + gold, 0);
  player.send(AllianceOreWar.MsgUpRoledataRsp, {
    getGlod: Math.floor((oreWar(player).brought[id] ?? 0) + latest),
    list: members.map(({ stay, name, aid, aname }) => ({
      roleId: stay.roleId,
      roleName: name,
      aid,
      aname,
      troops: troopsOf(player, stay),
    })),
  });
}
answer(AllianceOreWar.MsgCityRoleDataReq, (player, { id = 0 }) => {
  existing(table('allimine')[id]);
  tellGarrison(player, id);
});

answer(AllianceOreWar.MsgLogDataReq, player => {
  const { aid } = membership(player.role);
  // Fights are stored by legion, so without one there is nothing to look up.
  player.send(AllianceOreWar.MsgLogDataRsp, { list: aid ? fightsOf(player, aid).list : [] });
});

// ---- what they do

answer(AllianceOreWar.MsgEnterOreCityReq, (player, { id = 0 }) => {
  refuseStrangers(player);
  existing(table('allimine')[id]);
  const { roleId } = player.role;
  // Somebody may move on from another city, but not with a whole piece of gold unfetched; a mere
  // fraction does not hold him back.
  if (stayOf(player, roleId)?.city === id || profitOf(player)) throw new Refusal(ErrorId.Busy);
  if (roomIn(id, garrison(player, id)) <= 0) throw new Refusal(ErrorId.AtMost);
  // Troops are just checked here; what entering costs is supply.
  if (counter(player, COUNTER.troops).today < ENTRY.troops) throw new Refusal(ErrorId.UsedUp);
  spend(player, COUNTER.supply, ENTRY.supply);
  enter(player, roleId, id);
  tellCities(player);
});

answer(AllianceOreWar.MsgGetProfitReq, player => {
  const count = profitOf(player);
  const stay = stayOf(player, player.role.roleId);
  if (!count || !stay) throw new Refusal(ErrorId.NoReward);
  // The running yield has to be credited first, because count includes it; otherwise the
  // subtraction could take more than stay.gold holds. The fraction stays: of 3.3 pieces 3 are
  // fetched and 0.3 remain.
  if (stay.city) payOut(player, stay.city);
  stay.gold -= count;
  trade(player, { give: [{ id: CURRENCY.gold, count }] });
  tellCities(player);
});

answer(AllianceOreWar.MsgOreWarBattleReq, (player, { roleId = 0, count = 0, cityId = 0 }) => {
  refuseStrangers(player);
  // Under a truce the list is empty, so the attacker is not found either and the request is
  // refused.
  const members = cityId === specialCities(player).truce ? [] : garrison(player, cityId);
  const own = members.find(({ stay }) => stay.roleId === player.role.roleId);
  const target = members.find(({ stay }) => stay.roleId === roleId);
  if (!own || !ATTACKS.includes(count)) throw new Refusal();
  if (!target || target.aid === own.aid) throw new Refusal(ErrorId.Gone);
  // Troops and orders must suffice for the full count, even if the target falls earlier.
  if (counter(player, COUNTER.troops).today < TROOPS * count) throw new Refusal(ErrorId.UsedUp);
  if (counter(player, COUNTER.attacks).today < ORDERS * count) throw new Refusal(ErrorId.UsedUp);
  let attacks = 0;
  // A strike that takes the last troops makes the target leave, which ends the loop. Each strike
  // takes its own troops, while orders are paid afterwards for the attacks that took place.
  for (; attacks < count && target.stay.city; attacks++) strike(player, own, target);
  spend(player, COUNTER.attacks, ORDERS * attacks);
  tellGarrison(player, cityId);
});
