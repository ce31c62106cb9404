import { prefab } from '../../../engine';
import { Few } from '../../../kit/list';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { Window } from '../../../kit/window';
import count from './fight_campbtn_unit.prefab';
import reward from './fight_camprwd_unit.prefab';
import { fight_litmap_sys } from './fight_litmap_sys';

const MAP = { width: 644, height: 483 };

export default prefab(fight_litmap_sys, ui => (
  <Window view={ui} title="天下形势">
    <node frame="war-scroll" top={14} centerX={0} width={716} height={548}>
      <sprite bind={ui.spMap} sizeMode="custom" {...MAP} />
      <fill {...MAP} color="#fff6dc" opacity={56} />
      <node node={ui.ndCities} {...MAP} anchor={[0, 0]} x={-MAP.width / 2} y={-MAP.height / 2} />
    </node>
    <node frame="plate" top={554} centerX={0} width={320} height={54}>
      <label bind={ui.txtTime} {...look.scene} fontSize={26} />
    </node>
    {/* only in high windows */}
    <FramedScene picture="scene/three-lords" width={696} height={0} top={616} centerX={0} />
    <Few bind={ui.vwBtn} item={count} left={12} top={634} width={236} spacingY={10} />
    <Few bind={ui.vwGroup} item={reward} right={12} top={634} width={448} spacingY={10} />
  </Window>
));
