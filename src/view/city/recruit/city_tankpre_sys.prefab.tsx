import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { Window } from '../../../kit/window';
import { city_tankpre_sys } from './city_tankpre_sys';
import hero from './city_tankpre_unit.prefab';
import { Hall } from './hall';

export default prefab(city_tankpre_sys, ui => (
  <Window view={ui} title="武将预览">
    <Hall />
    <Panel top={200} bottom={12} centerX={0}>
      <List
        bind={ui.vwTankPre}
        item={hero}
        columns={4}
        spacing={8}
        enterAnim={false}
        width={664}
        top={14}
        bottom={14}
        centerX={0}
      />
    </Panel>
  </Window>
));
