import { moveSeason } from '../../world/calendar';
import { command } from '../obey';
import { tellActivities } from '../offers/activities';

/** activity ID DAYS: runs for so many days from today on, with 0 not at all; without DAYS it goes by the calendar. */
command('activity', ({ game, realm }, words) => {
  const actId = words.number();
  const today = realm.clock.day();
  const days = words.areLeft ? ([today, today + words.number()] as const) : undefined;
  if (!moveSeason(realm, actId, days)) words.refuse();
  for (const player of game.playingAll()) tellActivities(player);
});
