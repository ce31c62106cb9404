import { prefab, set } from '../../../engine';
import { full } from '../../../kit/full';
import { Window } from '../../../kit/window';
import tab from '../../common/pages/common_newbtn_unit.prefab';
import { common_exterior_sys } from './common_exterior_sys';

export default prefab(common_exterior_sys, ui => (
  <node {...full}>
    {set(ui.winFull, true)}
    {set(ui.pfTab, tab)}
    <Window view={ui} title="外 观" titleLabel={ui.lbTitle} back={ui.didClickbackBtn}>
      <layout node={ui.ndTabs} type="horizontal" spacingX={4} anchor={[0, 0]} left={12} top={8} />
      <node node={ui.parAddNode} {...full} />
    </Window>
  </node>
));
