/*
 * Gives the dev kit what it needs to show the building views and the speed-up rows by themselves:
 * opening data, server messages and list entries.
 */
import { ITEM } from '../../../../content/names';
import { ownRole, type Samples } from '../../dev/kit/sample';
import { stacks } from '../../dev/kit/things';

const BREWERY = 9;
/**
 * With `lvExpire` at 0 no upgrade is under way.
 */
const buildings = { list: [{ id: BREWERY, lv: 9, lvExpire: 0, rwdExpire: 0 }] };
const clocks = stacks([ITEM.quarterClock, 3], [ITEM.hourClock, 2]);

export const samples: Samples = {
  city_collect_sys: { data: { buildId: BREWERY }, messages: { ...ownRole, MsgBuildInfoRsp: buildings } },
  build_speedup_sys: { data: { buildId: BREWERY }, messages: { ...ownRole, MsgBagDataRsp: { mapBag: clocks } } },
  build_speedup_unit: { rows: [{ itemId: ITEM.quarterClock, clickNow: true }, { itemId: ITEM.eightHourClock }] },
};
