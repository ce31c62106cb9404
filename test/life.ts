import type { Common, Descriptor, Equip, Replies } from '../content/made/messages';
import { GEAR } from '../content/names';
import { times } from '../content/rules/attributes';
import { MEASURE, TEAM_SIZE } from '../content/rules/economy';
import { roadAt } from '../content/rules/road';
import { DAY, HOUR, SECOND } from '../content/rules/time';
import type { World } from '../server/create_world';
import { strengthen } from '../server/game/heroes/strength';
import { type Packed, proto } from '../server/game/protocol';
import { table } from '../server/world/tables';
import { functions } from '../tools/functions';
import { AT_HOME, BUILDINGS, EVENTS, each, fightsOn, IN_LEGION, one, SPOILS } from './errands';
import { ask, enter } from './link';
import { startRole } from './role';

const { Activity, Alliance, Arena, Card, CountryFight, Cruise, DigOre, Friend, MainCity, TongQueTan } = proto;

type Say = (...requests: Packed[]) => Promise<Partial<Replies>>;

/** While all contests are open, and while the legions fight. */
const [NOON, EVENING] = [12.5 * HOUR * SECOND, 20.2 * HOUR * SECOND];

// strong enough to win as often as it loses
strengthen(() => times(MEASURE, 100));

const command = (gmcmd: string) => one(proto.System.MsgGmReq, { gmcmd });

/** Pieces for one hero, by the requests that put them on. */
const WARDROBE = [
  [proto.Equip.MsgEquipCardReq, GEAR.dragonSword, GEAR.dragonHelmet, GEAR.dragonArmour, GEAR.dragonBoots],
  [proto.Cloth.MsgClothCardReq, GEAR.dragonDisc, GEAR.sevenTreasures, GEAR.goldBelt, GEAR.dragonHook],
  [
    proto.Jewely.MsgJewelyCardReq,
    GEAR.emptyCity,
    GEAR.eastWind,
    GEAR.sevenReleases,
    GEAR.burningRedCliffs,
    GEAR.secretMarch,
    GEAR.alteredLetter,
  ],
  [proto.Soul.MsgSoulCardReq, GEAR.tigerSoul, GEAR.tortoiseSoul, GEAR.phoenixSoul, GEAR.baizeSoul],
  [proto.Weapon.MsgWeaponCardReq, GEAR.serpentSpear],
  [proto.Mount.MsgMountCardReq, GEAR.jueying],
] as const;

/** The first day on which heroes can wear all of it. */
const DRESSING = 6;

async function dress(say: Say): Promise<void> {
  const { MsgUpdateCardBagRsp } = await say(command('addcard 0'));
  const qualityOf = ({ id }: { id: number }) => table('card')[id].quality!;
  const heroes = MsgUpdateCardBagRsp!.list!.toSorted((hero, other) => qualityOf(other) - qualityOf(hero));
  await say(
    ...heroes.slice(0, TEAM_SIZE - 1).map(({ uid }, place) => one(Card.MsgReplaceCardReq, { uid, pos: place + 2 })),
  );
  for (const [request, ...pieces] of WARDROBE) {
    for (const [place, piece] of pieces.entries()) {
      const heard = Object.values(await say(command(`additem ${piece} ${TEAM_SIZE}`))) as { list?: Common.Item[] }[];
      const added = heard.flatMap(({ list = [] }) => list.filter(({ id }) => id === piece));
      const slot = pieces.length > 1 && { equipPos: place + 1 };
      await say(
        ...added.map(({ uid }, hero) =>
          one(request as Descriptor<Equip.MsgEquipCardReq>, { uid, cardPos: hero + 1, ...slot }),
        ),
      );
    }
  }
}

/** Takes a city, and fights for the seat of the one that its first team rests in. */
async function makeWar(say: Say, day: number): Promise<void> {
  const { MsgFightInfoRsp: war } = await say(one(CountryFight.MsgEnterReq));
  if (!war) return;
  const { country, citylist = [], ownteamlist = [] } = war;
  const others = citylist.filter(city => city.country !== country);
  await say(
    command('warteams'),
    one(CountryFight.MsgCityOwnerBattleReq, { cityId: ownteamlist[0].from }),
    command(`warmarch 1 ${others[day % others.length].id}`),
  );
}

const idsOf = (people: readonly { roleId: number }[] = []) => people.map(({ roleId }) => roleId);

/** Fights everybody on the ladder, robs somebody on patrol and drives somebody else away. */
async function challenge(say: Say): Promise<void> {
  const { MsgArenaInfoRsp: ladder } = await say(one(Arena.MsgArenaInfoReq));
  const { MsgEnterHomeRsp: patrol } = await say(one(Cruise.MsgEnterHomeReq), one(Cruise.MsgCruiseAllInfoReq));
  const [, ...others] = idsOf(patrol?.list);
  await say(
    ...each(Arena.MsgArenaBattleReq, 'roleId', idsOf(ladder?.arenaList)),
    ...each(Cruise.MsgCruiseRobReq, 'tarRoleId', others.slice(0, 1)),
    ...each(Cruise.MsgCruiseExpelReq, 'tarRoleId', others.slice(1, 2)),
  );
}

async function meetFriends(say: Say): Promise<void> {
  const { MsgCommendFriendListRsp: strangers } = await say(one(Friend.MsgCommendFriendListReq));
  const { MsgFriendListRsp: friends } = await say(
    one(Friend.MsgAddApplyReq, { roleId: idsOf(strangers?.list).slice(0, 1) }),
    one(Friend.MsgNewAddListReq),
    one(Friend.MsgFriendListReq),
  );
  await say(...each(Friend.MsgSendGiftReq, 'roleId', idsOf(friends?.list).slice(-3)));
}

/** Every week something else. */
const OFFERS = Object.keys(table('recharge')).map(Number);

async function noon(say: Say, day: number, date: number): Promise<void> {
  const { stage, level } = roadAt(day);
  await say(command(`setpass ${stage}`), command(`setrolelv ${level}`));
  if (day === DRESSING) await dress(say);
  await say(one(Activity.MsgSignRwdReq, { signList: [date] }), ...AT_HOME);
  await say(...each(MainCity.MsgBuildLvUpReq, 'buildId', BUILDINGS));
  await say(one(Activity.MsgRechargeReq, { id: OFFERS[(7 * day) % OFFERS.length] }), ...EVENTS);
  await say(...fightsOn(day));
  await challenge(say);
  await makeWar(say, day);
}

async function evening(say: Say, name: string): Promise<void> {
  await say(one(Alliance.MsgNewAllianceReq, { name }), ...IN_LEGION);
  await say(...SPOILS);
  await meetFriends(say);
  await say(one(proto.Mail.MsgGetAttachmentReq));
}

/**
 * Plays a role twice a day for so many days, for an account that may give test commands. Time stands still between two
 * visits, so that every life is the same.
 */
export async function live(world: World, name: string, days: number): Promise<void> {
  const visit = async (time: number, play: (say: Say) => Promise<void>) => {
    world.clock.set(time);
    const { socket } = await enter(world, name);
    await play(async (...requests) => Object.fromEntries(requests.length ? await ask(socket, ...requests) : []));
    socket.terminate();
  };
  const newcomer = await startRole(world, name);
  for (const currency of ['gold', 'coin', 'support', 'exp']) await newcomer.command(`roledata ${currency} 10000000`);
  newcomer.leave();
  const today = world.clock.day();
  for (let day = 1; day <= days; day++) {
    const midnight = world.clock.midnight(today + day);
    const date = new Date((today + day) * DAY * SECOND).getUTCDate();
    await visit(midnight + NOON, say => noon(say, day, date));
    await visit(midnight + EVENING, say => evening(say, name));
  }
}

/** As much of everything as there can be, the longest rank, and all that ever runs at once. */
const RICHES = [
  'setpass 400',
  'setrolelv 190',
  'addallitem 99',
  ...Object.values(table('currency')).map(({ name }) => `roledata ${name} 987654321`),
  ...new Set(Object.values(functions).flatMap(({ activityId = [] }) => activityId.map(id => `activity ${id} 3`))),
];

/** Gives a role all that it can ever have, at noon of the next day. */
export async function enrich(world: World, name: string): Promise<void> {
  world.clock.set(world.clock.midnight(world.clock.day() + 1) + NOON);
  const role = await startRole(world, name);
  for (const line of RICHES) await role.command(line);
  // what is new, or has come to its end, is told in front of all else
  await role.ask(CountryFight.MsgEnterReq);
  await role.ask(TongQueTan.MsgGeTongRewardReq);
  await role.ask(DigOre.MsgGetOreRewardReq);
  role.leave();
}
