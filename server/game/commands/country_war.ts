import { SETTING } from '../../../content/names';
import { WHOLE } from '../../../content/rules/attributes';
import { numbersIn } from '../../world/tables';
import { isFree, team } from '../heroes/team';
import { command } from '../obey';
import type { Player } from '../player';
import { add, boxes, tellExploits, Way } from '../war/country/exploits';
import { arrive, march, waysTo } from '../war/country/marches';
import { tell, tellTeams } from '../war/country/news';
import { ownTeam, warOf } from '../war/country/own';
import { raid } from '../war/country/raids';
import { reserves, stir } from '../war/country/teams';
import { type City, isHome, State, type Turn } from '../war/country/war';
import type { Words } from '../words';

const PLACES = 6;

const cityIn = ({ war }: Turn, words: Words): City => war.cities[words.number()] ?? words.refuse();

/** warteams: all three teams are unlocked, and heroes who are free fill the second and the third. */
command('warteams', player => {
  const turn = warOf(player);
  const { role } = player;
  boxes(role).total = Math.max(boxes(role).total, ...numbersIn(SETTING.warTeams));
  const free = team(role).heroes.filter(isFree);
  const half = Math.min(PLACES, Math.ceil(free.length / 2));
  const places = (heroes: typeof free) => Array.from({ length: PLACES }, (_, place) => heroes[place]?.uid ?? 0);
  Object.assign(reserves(role), { 2: places(free.slice(0, half)), 3: places(free.slice(half, half + PLACES)) });
  tellExploits(player);
  tellTeams(player, turn);
});

/** warmarch TEAM CITY: an own team is there at once. */
command('warmarch', (player, words) => {
  const turn = warOf(player);
  const own = ownTeam(player, turn, words.number());
  const city = cityIn(turn, words);
  if (own.state === State.Fighting) words.refuse();
  march(turn, own, [city.id]);
  arrive(turn, own);
  tell(turn);
});

/** warsiege CITY: five teams of another country stand before it. */
command('warsiege', (player: Player, words) => {
  const turn = warOf(player);
  const { war } = turn;
  const city = cityIn(turn, words);
  const idle = Object.values(war.teams).filter(each => !each.isPlayed && each.state === State.Idle);
  const [first] = idle.filter(
    ({ country }) => !isHome(war, country, city.id) && waysTo(war, country, city.id).size > 1,
  );
  for (const each of idle.filter(({ country }) => country === first?.country).slice(0, 5)) {
    march(turn, each, [city.id]);
    arrive(turn, each);
  }
  tell(turn);
});

/** warraid: raiders come now. */
command('warraid', player => {
  const turn = warOf(player);
  raid(turn);
  tell(turn);
});

/** warexploits COUNT: so many more today, as if for battles won. */
command('warexploits', (player, words) => {
  add(player, Way.Won, words.number());
});

/** warhp TEAM SHARE: what an own team has left, of 10000. */
command('warhp', (player, words) => {
  const turn = warOf(player);
  const own = ownTeam(player, turn, words.number());
  stir(own, turn.now, own.state);
  own.hp = Math.min(WHOLE, words.number());
  tellTeams(player, turn);
});
