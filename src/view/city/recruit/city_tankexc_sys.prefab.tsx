import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { Window } from '../../../kit/window';
import { city_tankexc_sys } from './city_tankexc_sys';
import hero from './city_tanklit_unit.prefab';
import { Hall, Owned } from './hall';

export default prefab(city_tankexc_sys, ui => (
  <Window view={ui} title="武将兑换">
    <Hall>
      <Owned icon="draw-point" count={ui.txtPreScore} />
    </Hall>
    <Panel top={200} bottom={12} centerX={0}>
      <List
        bind={ui.vwTank}
        item={hero}
        columns={3}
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
