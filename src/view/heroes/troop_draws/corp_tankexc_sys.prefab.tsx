import { prefab } from '../../../engine';
import { ListPage } from '../../../kit/list';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { Window } from '../../../kit/window';
import { corp_tankexc_sys } from './corp_tankexc_sys';
import troop from './corp_tanklit_unit.prefab';

export default prefab(corp_tankexc_sys, ui => (
  <Window view={ui} title="兵种兑换">
    <FramedScene picture="scene/siege-walls" width={688} height={0} top={82} centerX={0} />
    <node frame="pill" width={220} height={48} top={18} centerX={0}>
      <label bind={ui.txtPreScore} {...look.scene} />
    </node>
    <ListPage bind={ui.vwTank} item={troop} columns={3} spacing={[12, 10]} top={82} />
  </Window>
));
