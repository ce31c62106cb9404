import { DAY, HOUR, MINUTE } from '../../../../content/rules/time';
import { appointment } from '../../appointments';
import { happens, minutes, type Server } from '../../diary';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { command } from './commanders';
import { arrive } from './marches';
import { tell, watch, watchers } from './news';
import { plunder } from './raids';
import { keepMonth } from './season';
import { reign } from './seats';
import { goOn, liftSiege } from './sieges';
import { goHome } from './teams';
import { type Turn, turnOf, zoneOf, zonesAtWar } from './war';

/** The war moves every ten seconds, from morning to night. */
const STEP = 10;
const [MORNING, NIGHT] = [8 * HOUR, 23 * HOUR];
/** Whoever was away for longer finds it as if this had been all. */
const LATEST = HOUR / MINUTE;
/** A new war has been on for so long. */
const BEFORE = HOUR;

/** When it opened today, or opens next. */
export function opening(server: Turn['server']): number {
  const { clock } = server.realm;
  const midnight = clock.startOf();
  return midnight + MORNING + (clock.seconds() >= midnight + NIGHT ? DAY : 0);
}

export const isOpen = (server: Turn['server']): boolean => opening(server) <= server.realm.clock.seconds();

/** Lives the war up to now, or only the last minute of that. */
export function live(turn: Turn, longest = MINUTE): void {
  const { war } = turn;
  const until = STEP * Math.floor(turn.now / STEP);
  const since = Math.max(war.until, until - longest);
  for (turn.now = since + STEP; turn.now <= until; turn.now += STEP) step(turn);
  war.until = until;
  turn.now = until;
}

function step(turn: Turn): void {
  const { war, now, server } = turn;
  const second = server.realm.clock.secondOfDay(now);
  keepMonth(turn);
  if (second >= NIGHT) {
    rest(turn);
    return;
  }
  for (const team of Object.values(war.teams)) if (team.to.length && team.etime <= now) arrive(turn, team);
  for (const city of Object.values(war.cities)) if (city.siege && city.siege.nextTime <= now) goOn(turn, city);
  if (second % MINUTE) return;
  plunder(turn, second);
  reign(turn);
  command(turn);
}

/** At night everybody is at home or on guard. */
function rest(turn: Turn): void {
  const { war } = turn;
  for (const city of Object.values(war.cities)) if (city.siege) liftSiege(turn, city);
  for (const team of Object.values(war.teams)) if (team.to.length) goHome(turn, team);
}

/** The war of a player's servers as it is now. The first who comes to it finds it in full swing. */
export function warNow({ game, realm, serverId }: Player | Server): Turn {
  const turn = turnOf({ game, realm }, zoneOf(serverId));
  const isNew = !turn.war.month;
  if (isOpen(turn.server)) live(turn, isNew ? BEFORE : MINUTE);
  keepMonth(turn);
  return turn;
}

happens({
  at: minutes(MORNING, NIGHT),
  latest: LATEST,
  shared: true,
  act({ game, realm }) {
    for (const zone of zonesAtWar(realm)) {
      const turn = turnOf({ game, realm }, zone);
      live(turn);
      tell(turn);
      if (isOpen(turn.server)) continue;
      const nextopen = opening(turn.server);
      for (const player of watchers(turn)) player.send(proto.CountryFight.MsgOpenTimeUpdate, { nextopen });
    }
  },
});

const moves = appointment('countryWar', ({ game, realm }, zone) => {
  const turn = turnOf({ game, realm }, zone);
  if (!isOpen(turn.server)) return;
  live(turn);
  tell(turn);
  keepMoving(turn);
});

/** While somebody watches, nothing waits for the next minute. */
function keepMoving(turn: Turn): void {
  if (!watchers(turn).length) return;
  const second = STEP * (Math.floor(turn.server.realm.clock.seconds() / STEP) + 1);
  moves.set({ ...turn.server, serverId: 0 }, turn.zone, second);
}

/** A player watches from now on. Whoever does already hears what has happened up to now. */
export function attend(player: Player, turn: Turn): void {
  tell(turn);
  watch(player);
  keepMoving(turn);
}
