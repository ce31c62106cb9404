import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { ProgressBar } from '../../../kit/gauge';
import { Few, List } from '../../../kit/list';
import { Panel, Plate } from '../../../kit/panel';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { Window } from '../../../kit/window';
import tab from '../../common/pages/shop_btn_unit.prefab';
import { ShopGoods } from '../../common/shops/shop_goods';
import box from './fight_box_unit.prefab';
import { fight_reward_sys } from './fight_reward_sys';
import way from './fight_reward_unit.prefab';

/** The bar begins here, and ends below the last box. */
const BAR = { left: 28, width: 608 };

export default prefab(fight_reward_sys, ui => (
  <Window view={ui} title="功勋">
    <Few bind={ui.svTabs} item={tab} left={14} top={12} width={696} spacingX={4} />
    <node node={ui.ndExploits} {...full}>
      <FramedScene picture="scene/merit" height={470} top={94} centerX={0}>
        <Plate label={ui.txtTotal} font="body" width={318} top={16} centerX={0} />
        <ProgressBar bind={ui.bar} role="gold" {...BAR} bottom={44} />
        <Few bind={ui.svBoxes} item={box} left={BAR.left + 60} width={600} bottom={6} />
      </FramedScene>
      <Panel top={578} bottom={14} centerX={0}>
        <List bind={ui.svWays} item={way} spacing={8} width={664} top={14} bottom={14} centerX={0} />
      </Panel>
    </node>
    <node node={ui.ndShop} {...full} active={false}>
      <ShopGoods ui={ui} top={84} bottom={14} centerX={0} />
    </node>
  </Window>
));
