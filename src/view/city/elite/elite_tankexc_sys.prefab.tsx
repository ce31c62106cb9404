import { prefab } from '../../../engine';
import { ListPage } from '../../../kit/list';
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
    <ListPage bind={ui.vwTank} item={hero} columns={3} spacing={8} top={276} />
  </Window>
));
