import { DAY, SECOND } from '../../../content/rules/time';
import { LONGEST_PAUSE } from '../../world/schedule';
import { STAGES } from '../city/tournament/program';
import { command } from '../obey';
import type { Player } from '../player';
import { proto } from '../protocol';

const TIME_OF_DAY = /^([01]?\d|2[0-3]):([0-5]\d)$/;

/** zerorefresh DAYS: to the midnight that begins the next day, or a later one within a year. */
command('zerorefresh', (player, words) => {
  const { clock } = player.realm;
  moveOn(player, clock.midnight(clock.day() + (words.number(LONGEST_PAUSE) || words.refuse())));
});

/** settime HH:MM: to the next time that clocks in China show this. */
command('settime', (player, words) => {
  const { clock } = player.realm;
  const [, hours, minutes] = TIME_OF_DAY.exec(words.text()) ?? words.refuse();
  const today = clock.midnight(clock.day()) + Date.UTC(1970, 0, 1, Number(hours), Number(minutes));
  moveOn(player, today > clock.now() ? today : today + DAY * SECOND);
});

/** tournament: to the next hour at which its stage changes, through all that happens until then. */
command('tournament', player => {
  const { clock } = player.realm;
  const today = clock.midnight(clock.day());
  const hours = STAGES.map(second => today + second * SECOND);
  const next = hours.filter(hour => hour > clock.now());
  moveOn(player, Math.min(...next, ...hours.map(hour => hour + DAY * SECOND)));
});

/** Never back: what then lay in the future would confuse the world. */
function moveOn({ game, realm }: Player, time: number): void {
  realm.clock.set(time);
  for (const player of game.playingAll()) {
    player.send(proto.System.MsgTickRsp, { servtime: realm.clock.seconds() });
  }
}
