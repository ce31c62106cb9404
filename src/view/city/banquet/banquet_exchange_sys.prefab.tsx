import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { look } from '../../../kit/text';
import row from '../../common/shops/banquet_exchange_unit.prefab';
import { banquet_exchange_sys } from './banquet_exchange_sys';
import { Diner } from './seats';

/** What is seen of the hall: a part below its upper edge. */
const SCENE = { width: 684, height: 206, top: 136 };
const RIM = 6;

export default prefab(banquet_exchange_sys, ui => (
  <node {...full}>
    <Panel top={224} bottom={18} centerX={0}>
      <List bind={ui.vwShop} item={row} spacing={8} width={664} top={38} bottom={14} centerX={0} />
    </Panel>
    <node width={SCENE.width} height={SCENE.height} top={2 + RIM} centerX={0} clips>
      <node frame="scene/feast-hall" width={692} height={700} top={-SCENE.top} centerX={0} />
      <Diner name="priest" number={2} y={-80} size={0.32} mirrored />
    </node>
    <node frame="frame-scene" width={SCENE.width + 2 * RIM} height={SCENE.height + 2 * RIM} top={2} centerX={0} />
    <node frame="plate" width={318} top={180} centerX={0}>
      <layout type="horizontal" align="center" spacingX={12} y={3}>
        <node frame="itemicon/prestige" width={42} height={42} />
        <label bind={ui.txtPres} {...look.accent} fontSize={28} />
      </layout>
    </node>
  </node>
));
