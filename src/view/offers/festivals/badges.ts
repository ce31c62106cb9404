import type { Badges } from '../../../mgrs/redpoint/keys';

/** The tasks of the first festival have theirs already. */
const TASKS = [1159, 1170, 1180, 1187];

export const badges: Badges = Object.fromEntries(
  TASKS.map(id => [
    id,
    { value: () => kivra.DataMgr.getDataInst('Active').getHalloweenTaskPoint(), events: ['MsgHolidayUpdate'] },
  ]),
);
