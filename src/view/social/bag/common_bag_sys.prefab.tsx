/*
 * Lays out the bag: a window with the strip of tabs, one list for every kind of thing, a picture
 * for an empty tab, and the two panels below the list. The parts are bound to the fields of
 * `common_bag_sys`, which decides what is visible and how much room the list leaves at its bottom.
 */
import { prefab, set } from '../../../engine';
import { full } from '../../../kit/full';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { Window } from '../../../kit/window';
import tabs from '../../common/pages/common_button_unit.prefab';
import item from '../things/common_bag1_unit.prefab';
import equipment from '../things/common_bag2_unit.prefab';
import hero from '../things/common_bag3_unit.prefab';
import ornament from '../things/common_bag4_unit.prefab';
import weapon from '../things/common_bag5_unit.prefab';
import soul from '../things/common_bag6_unit.prefab';
import trigram from '../things/common_bag7_unit.prefab';
import adviser from '../things/common_bag8_unit.prefab';
import troop from '../things/common_bag9_unit.prefab';
import { common_bag_sys } from './common_bag_sys';
import { Detail, Smelting } from './lower_panels';

/**
 * The order is binding: `row` in BAG_TABS is a place in this array. Row 3, for instance, is the
 * ornament cell, which two tabs share.
 */
const rows = [item, equipment, hero, ornament, weapon, soul, trigram, adviser, troop];

export default prefab(common_bag_sys, ui => (
  <node {...full}>
    {set(ui.pfTabs, tabs)}
    <Window view={ui} title="背 包" tabbed>
      <Panel top={84} bottom={14} hills />
      <node node={ui.ndTabs} width={696} height={76} left={12} top={12} />
      <Empty node={ui.ndEmpty} picture="table" text="暂无物品" onSilk y={60} />
      <List
        bind={ui.svThings}
        items={rows}
        columns={5}
        spacing={[4, 4]}
        padding={6}
        width={660}
        bottom={0}
        top={102}
        centerX={0}
      />
      <Detail ui={ui} />
      <Smelting ui={ui} />
    </Window>
  </node>
));
