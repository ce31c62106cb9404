import { type Label, ref, type Slot, use } from '../../../engine';
import type { progress_bar } from '../../../kit/progress_bar';
import type { cost_line } from '../../../kit/things/cost_line';
import { level_panel } from './level_panel';

/** What shows the way to the next level. Each page puts the parts where it has room, and `script` beside them. */
export function levelParts(bind: Slot<level_panel>) {
  const parts = {
    rate: ref<progress_bar>(),
    cost: ref<cost_line>(),
    lbLoss: ref<Label>(),
    lbGains: ref<Label>(),
    lbPills: ref<Label>(),
    ndSteps: ref(),
    ndTop: ref(),
    ndUse: ref(),
    ndLevelUp: ref(),
  };
  return { ...parts, script: use(level_panel, { bind, ...parts }) };
}
