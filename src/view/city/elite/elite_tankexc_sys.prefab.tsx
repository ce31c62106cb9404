import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { TabBar } from '../../../kit/tabs';
import { Window } from '../../../kit/window';
import { Owned } from '../recruit/hall';
import { CampBanner } from './camp_pieces';
import { CAMPS } from './camps';
import { elite_tankexc_sys } from './elite_tankexc_sys';
import hero from './elite_tanklit_unit.prefab';

export default prefab(elite_tankexc_sys, ui => (
  <Window view={ui} title="积分兑换">
    <CampBanner bind={ui.camp}>
      <Owned icon="elite-point" count={ui.txtPreScore} />
    </CampBanner>
    <TabBar bind={ui.tabs} tabs={CAMPS.map(({ name }) => name)} choose={ui.showCamp} left={14} top={204} />
    <Panel top={276} bottom={12} centerX={0}>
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
