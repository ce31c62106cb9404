import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { TabBar } from '../../../kit/tabs';
import { Window } from '../../../kit/window';
import { Owned } from '../recruit/hall';
import { StandingHero } from '../recruit/hero_stands';
import { CampBanner, LAND } from './camp_pieces';
import { CAMPS } from './camps';
import { elite_tankexc_sys } from './elite_tankexc_sys';
import hero from './elite_tanklit_unit.prefab';

/** Where the first hero stands, from the middle of the land. */
const FEET = -210;
const TABS = LAND + 30;

export default prefab(elite_tankexc_sys, ui => (
  <Window view={ui} title="积分兑换">
    <CampBanner bind={ui.camp} large front={<Owned icon="elite-point" count={ui.txtPreScore} />}>
      <node frame="fx-ring" y={FEET} width={360} height={80} />
      <StandingHero bind={ui.hero} size={2.5} y={FEET} />
    </CampBanner>
    <TabBar bind={ui.tabs} tabs={CAMPS.map(({ name }) => name)} choose={ui.showCamp} left={14} top={TABS} />
    <Panel top={TABS + 72} bottom={12} centerX={0}>
      <List bind={ui.vwTank} item={hero} horizontal spacing={8} maxWidth={664} height={344} centerX={0} centerY={0} />
    </Panel>
  </Window>
));
