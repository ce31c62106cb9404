import { now, ownRole, type Samples } from '../../dev/kit/sample';
import type { LogEntry } from './log_lines';

const serLog: LogEntry[] = ['韦孤城', '青萝', '何惊鸿', '醉卧沙场', '小楼听雨', '李长风'].map((name, place) => ({
  showType: 3,
  name,
  time: now - 1300 * (6 - place),
}));
const guided = { id: 3, tongName: '何惊鸿', otherName: '李长风、青萝' };
const ownLog: LogEntry[] = [
  { showType: 4, type: 2, time: now - 86_000, rate: 1900, ...guided, tongName: '白马听风' },
  { showType: 4, type: 1, time: now - 4000, rate: 1000, ...guided },
];

export const samples: Samples = {
  city_log_sys: { messages: ownRole, data: { serLog, ownLog, titleId: 1001354 } },
  city_log_unit: { rows: [serLog[0], ownLog[0]] },
};
