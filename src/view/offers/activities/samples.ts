/*
 * Gives sample data for the tab and the three activity screens; each screen gets a btnId to open
 * with and the messages that fill its data.
 */
import { ACTIVITY, BUTTON } from '../../../../content/names';
import { farStage, ownRole, running, type Samples } from '../../dev/kit/sample';

/**
 * Both sample tabs share this button and differ in name only.
 */
const tab = { name: '聚宝轮', btnId: BUTTON.spirits, clickBack() {} };

export const samples: Samples = {
  activity_tab_unit: { rows: [tab, { ...tab, name: '群英盛会' }] },
  monthend_base_sys: { data: { btnId: BUTTON.revelry }, messages: { ...farStage, ...ownRole, ...running() } },
  monthmid_base_sys: { data: { btnId: BUTTON.monthMiddle }, messages: { ...farStage, ...ownRole, ...running() } },
  weekend_hack_sys: {
    data: { btnId: BUTTON.weekend },
    messages: { ...farStage, ...ownRole, ...running(ACTIVITY.weekend) },
  },
};
