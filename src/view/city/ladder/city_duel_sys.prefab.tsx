import { BUTTON } from '../../../../content/names';
import { prefab, use } from '../../../engine';
import { TabBar } from '../../../kit/tabs';
import { Window } from '../../../kit/window';
import { PageRules } from '../../common/pages/page_rules';
import { PageSwitch } from '../../page_switch';
import { city_duel_sys } from './city_duel_sys';

export default prefab(city_duel_sys, ui => (
  <Window view={ui} title="演武场" corner={<PageRules pages={ui.pages} />}>
    <node left={0} right={0} top={94} bottom={0}>
      {use(PageSwitch, { bind: ui.pages })}
    </node>
    <TabBar
      bind={ui.tabs}
      tabs={['擂台', '比武大会', '争霸']}
      badges={[BUTTON.ladder, BUTTON.tournament, BUTTON.hegemony]}
      choose={ui.showPage}
      left={12}
      top={10}
    />
  </Window>
));
