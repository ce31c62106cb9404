import { BUTTON } from '../../../../content/names';
import { table } from '../../../world/tables';
import { chore } from '../../chores';
import { happens } from '../../diary';
import { readRewards } from '../../goods/gains';
import { post } from '../../goods/mail';
import { gives } from '../../goods/ways';
import { exploits, sumOf } from './exploits';
import { COUNTRIES, openWar, type War, zonesAtWar } from './war';

gives(BUTTON.countryWar, 'cityreward.reward');

/** Row of `refreshlist`. */
const SETTLED = 31;
/** Who was away for longer gets no more. */
const LATEST = 2;
const RANKS = ['首位', '次席', '第三'];

/** Who holds most cities is first; of equals, who has held them for longer. */
function ranked({ cities }: War): number[] {
  const held = COUNTRIES.map(country => {
    const own = Object.values(cities).filter(city => city.country === country);
    return { country, count: own.length, latest: Math.max(0, ...own.map(({ t }) => t)) };
  });
  held.sort((one, other) => other.count - one.count || one.latest - other.latest);
  return held.map(({ country }) => country);
}

/** By the place of the own country, from 0: whoever has done something that day. */
const pay = chore<number>('countryPay', ({ game, realm }, roleId, place) => {
  const role = realm.roles.byId(roleId);
  if (!role || !sumOf(exploits({ role, realm }))) return;
  const str = [`本国所据城池位列${RANKS[place]}，主公今日亲临战阵，特颁军饷与军功。`];
  post(game, role, { titleStr: '国战结算', str, attach: readRewards(table('cityreward')[place + 1].reward) });
});

/** At noon and in the evening countries are paid by the cities that they hold. */
happens({
  at: table('refreshlist')[SETTLED].time,
  latest: LATEST,
  shared: true,
  act(server) {
    for (const zone of zonesAtWar(server.realm)) {
      const war = openWar(server.realm, zone);
      const leaders = Object.values(war.teams).filter(({ uid, isPlayed }) => uid === 1 && isPlayed);
      for (const [place, country] of ranked(war).entries()) {
        const players = leaders.filter(leader => leader.country === country);
        pay(
          server,
          players.map(({ roleId }) => roleId),
          place,
        );
      }
    }
  },
});
