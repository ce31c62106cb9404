import type { Slices } from '../../../content/made/messages';
import { HOURS } from '../../../content/names';
import type { Event } from '../../global/events';
import { getPreSeconds, getServTime, isTimeStampEffective } from '../../helpers/time';
import { getMainSys } from '../../helpers/ways/navigation';
import { Config } from '../../tables/config';
import { Every } from './every';

/** A condition that time alone changes: its global flag follows it, and each change raises its event. */
export interface Watch {
  flag: 'DZBossOnTime' | 'LEWAROPEN' | 'WorldPostTime' | 'CenterRedPoint' | 'AdventureRedPoint';
  event: Event;
  /** How often it is looked at. */
  every: Every;
  /** Nothing as long as it cannot be told. */
  holds(): boolean | undefined;
}

const SOON = 0.2;

const slice = <Key extends keyof Slices>(key: Key) => kivra.NewStore.getData(key);

/** Whether now is within one of the day's windows; nothing before the main screen stands. */
function isWithin(windows: (readonly [start: number, end: number])[] | undefined): boolean | undefined {
  if (!getMainSys() || !windows) return undefined;
  const now = getPreSeconds();
  return windows.some(([start, end]) => start < now && now < end);
}

export const watches = (): Watch[] => [
  {
    flag: 'DZBossOnTime',
    event: 'DzBsssTime',
    every: new Every(1),
    holds: () => isWithin(Config('dzboss')?.[1]?.time),
  },
  {
    flag: 'WorldPostTime',
    event: 'WorldPostTime',
    every: new Every(SOON),
    holds: () => !!slice('CruiseTaskInfo').list?.some(({ expired }) => expired < getServTime()),
  },
  {
    flag: 'LEWAROPEN',
    event: 'LegionWarTime',
    every: new Every(2, true),
    holds: () =>
      isWithin(Config('limitedtimeactive')?.[HOURS.legionWar]?.startTime?.map(({ start, endl }) => [start, endl])),
  },
  {
    flag: 'CenterRedPoint',
    event: 'CenterRedPoint',
    every: new Every(SOON),
    holds: () => getServTime() > (slice('TongQueTanInfo').tongPaint?.[0]?.expired ?? Number.POSITIVE_INFINITY),
  },
  {
    flag: 'AdventureRedPoint',
    event: 'AdventureRedPoint',
    every: new Every(SOON),
    holds: () => !!slice('adventrueInfo').list?.some(({ expire }) => isTimeStampEffective(expire)),
  },
];
