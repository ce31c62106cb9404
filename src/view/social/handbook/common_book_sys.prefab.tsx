import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { TabBar } from '../../../kit/tabs';
import { look } from '../../../kit/text';
import { Window } from '../../../kit/window';
import { PartBar } from '../../common/pages/part_bar';
import equipment from '../things/common_bag2_unit.prefab';
import ornament from '../things/common_bag4_unit.prefab';
import weapon from '../things/common_bag5_unit.prefab';
import { common_book_sys } from './common_book_sys';
import group from './common_book_unit.prefab';

export default prefab(common_book_sys, ui => (
  <Window view={ui} title="图鉴">
    <node frame="panel-lacquer" width={696} top={84} bottom={12} centerX={0} />
    <TabBar
      bind={ui.tabs}
      tabs={['武将', '装备', '饰品', '神兵', '坐骑', '锦囊']}
      choose={ui.showKind}
      left={12}
      top={12}
    />
    <PartBar bind={ui.parts} width={660} top={102} centerX={0} />
    <layout type="horizontal" align="center" top={184} centerX={0}>
      <label bind={ui.lbCaption} {...look.onDark} fontSize={24} />
      <label bind={ui.lbCount} {...look.accent} />
    </layout>
    <List bind={ui.svHeroes} item={group} width={676} top={222} bottom={26} centerX={0} />
    <List
      bind={ui.svGear}
      items={[equipment, ornament, weapon]}
      columns={2}
      spacing={[4, 4]}
      width={660}
      top={190}
      bottom={26}
      centerX={0}
      active={false}
    />
  </Window>
));
