import { SETTING } from '../../../../content/names';
import { setting } from '../../../tables/setting';
import type { HeroRecord } from '../detail/hero_record';
import { isLead, qualityOf, type Track } from './tracks';

/** Tabs that have a panel of their own. */
export type Insight = 'Awake' | 'Kaiwu';
export type Tab = Track | Insight;

export const TABS: readonly Tab[] = ['Rank', 'Star', 'Study', 'Awake', 'Kaiwu'];

/** What a hero can be raised by. */
export function offeredTabs(hero: HeroRecord): Tab[] {
  const [level, quality] = setting(SETTING.awakening, []).map(Number);
  const ownLevel = kivra.DataMgr.getDataInst('Card').getMyHeroCardData()?.level ?? 0;
  const isOffered: Partial<Record<Tab, boolean>> = {
    Awake: !isLead(hero) && ownLevel >= level && qualityOf(hero) === quality,
    Kaiwu: isLead(hero) && !setting(SETTING.insightsClosed, 0),
  };
  return TABS.filter(tab => isOffered[tab] ?? true);
}
