import { prefab } from '../../../engine';
import { Panel } from '../../../kit/panel';
import { Window } from '../../../kit/window';
import { active_month_sys } from './active_month_sys';
import { Pass } from './pass';

export default prefab(active_month_sys, ui => (
  <Window view={ui} title="月卡">
    <Panel top={8} bottom={12} centerX={0}>
      <Pass
        bind={ui.month}
        kind="month"
        title="月卡"
        buy={ui.didClickBuyMonth}
        claim={ui.didClickGetMonth}
        top={16}
        centerX={0}
      />
      <Pass
        bind={ui.forever}
        kind="forever"
        title="终身卡"
        buy={ui.didClickBuyForever}
        claim={ui.didClickGetForever}
        top={584}
        centerX={0}
      />
    </Panel>
  </Window>
));
