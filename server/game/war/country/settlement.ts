import { BUTTON } from '../../../../content/names';
import { table } from '../../../world/tables';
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
export function ranked({ cities }: War): number[] {
  const held = COUNTRIES.map(country => {
    const own = Object.values(cities).filter(city => city.country === country);
    return { country, count: own.length, latest: Math.max(0, ...own.map(({ t }) => t)) };
  });
  held.sort((one, other) => other.count - one.count || one.latest - other.latest);
  return held.map(({ country }) => country);
}

/** At noon and in the evening countries are paid by the cities that they hold: whoever has done something that day. */
happens({
  at: table('refreshlist')[SETTLED].time,
  latest: LATEST,
  shared: true,
  act({ game, realm }) {
    for (const zone of zonesAtWar(realm)) {
      const war = openWar(realm, zone);
      const order = ranked(war);
      for (const { roleId, uid, isPlayed, country } of Object.values(war.teams)) {
        const role = isPlayed && uid === 1 ? realm.roles.byId(roleId) : undefined;
        if (!role || !sumOf(exploits({ role, realm }))) continue;
        const rank = order.indexOf(country);
        const str = [`本国所据城池位列${RANKS[rank]}，主公今日亲临战阵，特颁军饷与军功。`];
        post(game, role, { titleStr: '国战结算', str, attach: readRewards(table('cityreward')[rank + 1].reward) });
      }
    }
  },
});
