import { type Node, prefab, ref, type Slot, set, use } from '../../../engine';
import { List } from '../../../kit/list';
import { TabBar } from '../../../kit/tabs';
import { look } from '../../../kit/text';
import { Window } from '../../../kit/window';
import { common_button_unit } from '../../common/pages/common_button_unit';
import equipment from '../things/common_bag2_unit.prefab';
import ornament from '../things/common_bag4_unit.prefab';
import weapon from '../things/common_bag5_unit.prefab';
import { common_book_sys } from './common_book_sys';
import group from './common_book_unit.prefab';

const PARTS = { width: 660, height: 76, rim: 6 };

/** Chooses what the list shows: as many parts as the script gives. */
const Parts = ({ bind, top }: { bind: Slot<common_button_unit>; top: number }) => {
  const [button, content] = [ref<Node>(), ref<Node>()];
  return (
    <node frame="seg" width={PARTS.width} height={PARTS.height} top={top} centerX={0}>
      {use(common_button_unit, { bind, ndButton: button, content })}
      <layout node={content} type="horizontal" spacingX={4} left={PARTS.rim} top={4} />
      <button node={button} width={100} height={68} zoom={1} active={false}>
        <node frame="seg-on" left={0} right={0} top={0} bottom={0} active={false} />
        <label
          name="txtName"
          {...look.tabOff}
          centerY={1}
          left={6}
          right={6}
          height={40}
          align="center"
          overflow="shrink"
        />
      </button>
    </node>
  );
};

export default prefab(common_book_sys, ui => (
  <Window view={ui} title="图鉴">
    {set(ui.partsWidth, PARTS.width - 2 * PARTS.rim)}
    <node frame="panel-lacquer" width={696} top={84} bottom={12} centerX={0} />
    <TabBar
      bind={ui.tabs}
      tabs={['武将', '装备', '饰品', '神兵', '坐骑', '锦囊']}
      choose={ui.showKind}
      left={12}
      top={12}
    />
    <Parts bind={ui.parts} top={102} />
    <layout type="horizontal" align="center" top={184} centerX={0}>
      <label bind={ui.lbCaption} {...look.onDark} fontSize={24} />
      <label bind={ui.lbCount} {...look.accent} />
    </layout>
    <List bind={ui.svHeroes} item={group} enterAnim={false} width={676} top={222} bottom={26} centerX={0} />
    <List
      bind={ui.svGear}
      items={[equipment, ornament, weapon]}
      enterAnim={false}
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
