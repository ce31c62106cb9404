import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import row from '../../common/shops/banquet_exchange_unit.prefab';
import { banquet_exchange_sys } from './banquet_exchange_sys';
import { Diner } from './seats';

const SCENE = { width: 684, height: 206 };

export default prefab(banquet_exchange_sys, ui => (
  <node {...full}>
    <Panel top={224} bottom={18} centerX={0}>
      <List bind={ui.vwShop} item={row} spacing={8} width={664} top={38} bottom={14} centerX={0} />
    </Panel>
    <FramedScene
      picture="scene/hall-tables"
      {...SCENE}
      top={8}
      centerX={0}
      front={
        <node frame="plate" width={318} bottom={-64} centerX={0}>
          <layout type="horizontal" align="center" spacingX={12} y={3}>
            <node frame="itemicon/prestige" width={42} height={42} />
            <label bind={ui.txtPres} {...look.accent} fontSize={28} />
          </layout>
        </node>
      }
    >
      <Diner name="priest" number={2} y={-80} size={0.32} mirrored />
    </FramedScene>
  </node>
));
