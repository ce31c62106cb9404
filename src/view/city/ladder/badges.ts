import { BUTTON, COUNTER } from '../../../../content/names';
import { boolWangZheNowTimeState } from '../../../helpers/day_windows';
import { getOneTypeCount } from '../../../helpers/things/counts';
import { EVENTS } from '../../../mgrs/redpoint/events';
import type { Badges } from '../../../mgrs/redpoint/keys';
import { MATCHES } from '../hegemony/fleet';

/** What is done each day where players fight each other, by the functions there. */
const CONTESTS = {
  [BUTTON.ladder]: COUNTER.ladder,
  [BUTTON.tournament]: COUNTER.cheer,
  [BUTTON.hegemony]: COUNTER.hegemony,
};

function isUnused(counter: number): boolean {
  // only the hours of its matches are for everybody
  if (counter === COUNTER.hegemony && boolWangZheNowTimeState().index !== MATCHES) return false;
  const { today = 0, todayall = 0 } = getOneTypeCount(counter) ?? {};
  return todayall > 0 && today >= todayall;
}

const isOpen = (button: string) => kivra.DataMgr.getDataInst('Role').getButtonOpenOrClose(button);

/** Lights up until the player has been there today. */
const badge = (value: () => boolean): Badges[number] => ({
  value,
  events: [...EVENTS.tries, 'LOCAL_TIMING_RED_POINT'],
});
const untilFirst = (counter: number) => badge(() => isUnused(counter));

export const badges: Badges = {
  [BUTTON.arena]: untilFirst(COUNTER.arena),
  [BUTTON.contests]: badge(() =>
    Object.entries(CONTESTS).some(([button, counter]) => isOpen(button) && isUnused(counter)),
  ),
  [BUTTON.ladder]: untilFirst(COUNTER.ladder),
  [BUTTON.tournament]: untilFirst(COUNTER.cheer),
  [BUTTON.hegemony]: untilFirst(COUNTER.hegemony),
};
