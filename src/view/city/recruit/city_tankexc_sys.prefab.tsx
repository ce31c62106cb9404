import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { look } from '../../../kit/text';
import { Window } from '../../../kit/window';
import { city_tankexc_sys } from './city_tankexc_sys';
import hero from './city_tanklit_unit.prefab';
import { Hall } from './hall';

export default prefab(city_tankexc_sys, ui => (
  <Window view={ui} title="武将兑换">
    <Hall>
      <node frame="plate" left={30} centerY={0} width={312} height={64}>
        <node frame="itemicon/draw-point" left={18} centerY={2} width={46} height={46} />
        <label
          bind={ui.txtPreScore}
          x={22}
          y={2}
          width={206}
          height={40}
          align="center"
          overflow="shrink"
          {...look.plate}
          fontSize={26}
        />
      </node>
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
