import { prefab } from '../../../engine';
import { Press } from '../../../kit/button';
import { full, inFrame } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { look } from '../../../kit/text';
import { Window } from '../../../kit/window';
import { government_sys } from './government_sys';
import group from './government_unit.prefab';

/** Over the purple silk of the banner. */
const RIM = 0x2a1858;

export default prefab(government_sys, ui => (
  <node {...full}>
    <node node={ui.ndWindow} {...full} active={false}>
      <Window view={ui} title="官阶">
        <Panel node={ui.ndRoom} top={8} bottom={12} centerX={0} />
      </Window>
    </node>
    <node node={ui.ndPage} {...full}>
      <button width={664} height={140} top={16} centerX={0} zoom={1} click={ui.didClickTreasure}>
        <node {...inFrame} clips>
          <node frame="banner-royal" />
          <sprite bind={ui.spPrize} x={172} y={2} scale={0.46} />
        </node>
        <node frame="frame-scene" {...full} />
        <label left={32} top={18} {...look.plate} fontSize={50} outline={{ width: 5, color: RIM }} string="御宝" />
        <label bind={ui.lbPrize} left={32} bottom={20} {...look.accent} fontSize={28} />
        <Press
          node={ui.ndDetail}
          frame="btn-round"
          width={70}
          height={70}
          left={200}
          top={22}
          click={ui.didClickDetail}
        >
          <node frame="icon-quest" y={4} width={46} height={46} />
          <label y={-42} {...look.scene} string="详情" />
        </Press>
        <node node={ui.ndMark} frame="badge" right={-6} top={-8} active={false} />
      </button>
      <List bind={ui.svGroups} item={group} reversed width={664} top={164} bottom={14} centerX={0} />
    </node>
  </node>
));
