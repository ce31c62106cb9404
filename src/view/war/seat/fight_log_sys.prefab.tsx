import { prefab } from '../../../engine';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Landscape } from '../../../kit/scenery/landscape';
import { HEADER, WIDTH, Window } from '../../../kit/window';
import { CityWall } from '../siege/city_wall';
import { fight_log_sys } from './fight_log_sys';
import row from './fight_log_unit.prefab';

/** Of the wall and of those who fight before it, from the lower edge: few battles leave them in sight. */
const FEET = { wall: 350, armies: 90 };

export default prefab(fight_log_sys, ui => (
  <Window view={ui} title="太守战报">
    <node width={WIDTH} centerX={0} top={-HEADER} bottom={0}>
      <Landscape
        picture="scene/siege"
        front={
          <>
            <node frame="scene/seat-armies" anchor={[0.5, 0]} y={FEET.armies - 24} />
            <node frame="war-clash" width={120} height={120} y={FEET.armies + 110} />
          </>
        }
      >
        <CityWall foot={FEET.wall} name={ui.txtCity} />
      </Landscape>
    </node>
    <List bind={ui.svLog} item={row} width={672} spacing={8} top={16} bottom={14} centerX={0} />
    <Empty node={ui.ndNone} picture="drum" text="暂无战报" size={0.8} y={400} active={false} />
  </Window>
));
