import { lang } from '../tables/lang_cn';
import { formatString } from './texts/text';
import { transformSecondToData } from './time';

/** Tells minors how long they may play. A festival has a page of this number, which is known by its activity. */
export const PLAY_TIME_BUTTON = 1169;

/** Options of the notice about real names; the caller adds `str` and `surecall`. */
export function getRealNameTipsData() {
  return {
    title: lang.TxtWenXinTips,
    surename: globalThis.StrSure,
    showsure: true,
    showclose: false,
    zindex: 100,
    str: undefined as string | undefined,
    surecall: undefined as (() => void) | undefined,
  };
}

/** Places of the texts that the host page supplies. */
const REAL_NAME = { play: 7, ages: [16, 17, 18, 19], unknownAgeLimit: 22, threeHours: 20, otherHours: 21 };

/** How long the player may play today; nothing without a limit. */
export function getRealNameTime(): string | undefined {
  const { GameLimit: limit, RealNameTips: tips } = globalThis;
  const time = limit && transformSecondToData(limit.GameTime);
  if (!time || !tips) return undefined;
  const hours = limit.TimeLength === 3 ? REAL_NAME.threeHours : REAL_NAME.otherHours;
  const allowance = tips[limit.Age === 0 ? REAL_NAME.unknownAgeLimit : hours];
  return formatString(tips[REAL_NAME.play], [tips[REAL_NAME.ages[limit.Age]], allowance, time.H, time.M, time.S]);
}

export function getTipsDataAtBtnId(btnId: number): ReturnType<typeof getRealNameTipsData> | undefined {
  return btnId === PLAY_TIME_BUTTON ? { ...getRealNameTipsData(), str: getRealNameTime() } : undefined;
}
