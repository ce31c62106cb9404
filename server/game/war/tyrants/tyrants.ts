import { ACTIVITY, BUTTON } from '../../../../content/names';
import { tyrants as rules } from '../../../../content/rules/activities/tyrants';
import { roadAt } from '../../../../content/rules/road';
import { firstDayOf, seasonOf } from '../../../world/calendar';
import type { Realm } from '../../../world/realm';
import { table } from '../../../world/tables';
import { happens, type Server } from '../../diary';
import { gives } from '../../goods/ways';
import { claims } from '../../offers/claims';
import { payRanks, type SharedBoss } from '../shared_boss';
import { BOXES, DAYS } from './rules';

gives(BUTTON.tyrants, 'qxzlbossrankrwd.reward');

const { tyrants: actId } = ACTIVITY;
/** Nobody comes to them earlier in the life of a server. */
const FIRST_DAY = 3;

/** One of the three of a month, who are the same for all servers. */
export interface Tyrant extends SharedBoss {
  /** `qxzlboss` row. */
  id: number;
  /** Hits as hard as players do who are new, in measures. */
  strength: number;
  full: number;
  /** Until then it is there. */
  expired: number;
  /** The letters have been sent. */
  isPaid: boolean;
}
type World = Pick<Server, 'game' | 'realm'>;

/** The seconds of a day in which they can be fought. */
export const { time: hours = [] } = table('qxzlboss')[1];

export const runs = ({ realm }: Pick<World, 'realm'>) => seasonOf(realm, actId);

export function tyrants({ game, realm }: World): Tyrant[] {
  const own = realm.disk.open('tyrants', () => ({ season: '', list: [] as Tyrant[] }));
  const season = runs({ realm });
  if (season && own.season !== season) {
    for (const tyrant of own.list) pay({ game, realm }, tyrant);
    Object.assign(own, { season, list: gathered(realm, firstDayOf(season)) });
  }
  return own.list;
}

/** The more servers have players, and the longer, the more it takes to bring them down. */
function gathered({ clock, servers, roles }: Realm, firstDay: number): Tyrant[] {
  const inhabited = [...roles.begun().keys()];
  let day = firstDay;
  return DAYS.map((days, index) => {
    const ages = inhabited.map(id => Math.max(FIRST_DAY, servers.age(id) + day - clock.day()));
    const strengths = ages.map(age => roadAt(age).measures);
    const hp = Math.round(table('qxzlboss')[index + 1].hp! * strengths.reduce((sum, each) => sum + each, 0));
    day += days;
    return {
      id: index + 1,
      strength: Math.min(...strengths),
      hp,
      full: hp,
      expired: clock.startOf(day),
      roleList: [],
      isPaid: false,
    };
  });
}

/** The one that can be fought, or was the last; nobody before the first has ever come. */
export function present(world: World): Tyrant | undefined {
  const now = world.realm.clock.seconds();
  const list = tyrants(world);
  return list.find(({ expired }) => expired > now) ?? list.at(-1);
}

function pay({ game, realm }: World, tyrant: Tyrant): void {
  if (tyrant.isPaid) return;
  tyrant.isPaid = true;
  payRanks(
    { game, realm, serverId: 0 },
    tyrant,
    table('qxzlboss')[tyrant.id].name ?? '',
    Object.values(table('qxzlbossrankrwd')),
  );
}

happens({
  at: [0],
  shared: true,
  act({ game, realm }) {
    const now = realm.clock.seconds();
    for (const tyrant of tyrants({ game, realm })) if (tyrant.expired <= now) pay({ game, realm }, tyrant);
  },
});

// ---- boxes

const isOpen = ({ hp, full }: Tyrant, percent: number) => hp <= (full * percent) / 100;
const openBoxes = (tyrant: Tyrant) => BOXES.filter(([percent]) => isOpen(tyrant, percent)).length;

export const boxes = claims({
  actId,
  rule: rules.box,
  isEarned({ game, realm, role }, { percent, id }) {
    const tyrant = tyrants({ game, realm })[id - 1];
    return !!tyrant && isOpen(tyrant, percent) && tyrant.roleList.some(({ roleId }) => roleId === role.roleId);
  },
  letter: '讨逆宝箱',
});

/** Whoever has fought it hears of what has opened, also later, by mail; and of its end. */
export function hit<Outcome>(server: Server, tyrant: Tyrant, act: () => Outcome): Outcome {
  const before = openBoxes(tyrant);
  const outcome = act();
  if (openBoxes(tyrant) === before) return outcome;
  for (const { roleId } of tyrant.roleList) {
    const role = server.realm.roles.byId(roleId);
    if (role) boxes.note({ ...server, serverId: role.serverId, role });
  }
  if (!tyrant.hp) pay(server, tyrant);
  return outcome;
}
