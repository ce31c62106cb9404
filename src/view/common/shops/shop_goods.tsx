import type { Members, NodeProps } from '../../../engine';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { look } from '../../../kit/text';
import unit from './city_shop_unit.prefab';
import type { common_shop_base } from './common_shop_base';

interface ShopGoodsProps extends Omit<NodeProps, 'width'> {
  /** The shop's members. */
  ui: Members<common_shop_base>;
}

/** The merchant, who tells what he is paid in, above his goods. */
export const ShopGoods = ({ ui, ...rest }: ShopGoodsProps) => (
  <Panel {...rest}>
    <node width={664} height={184} top={16} centerX={0}>
      <sprite frame="scene/shop" {...full} />
      <sprite frame="frame-scene" left={-4} right={-4} top={-4} bottom={-4} />
      <layout type="horizontal" align="center" spacingX={8} left={20} top={58}>
        <sprite bind={ui.spMoney} sizeMode="custom" width={44} height={44} />
        <label bind={ui.txtItemName} {...look.scene} fontSize={28} />
        <label bind={ui.txtItemNum} {...look.accent} fontSize={28} />
      </layout>
      <label bind={ui.txtGetWay} left={22} top={104} {...look.scene} fontSize={22} />
      <label bind={ui.txtTimeRefresh} left={22} top={136} {...look.scene} fontSize={22} />
    </node>
    <List bind={ui.vwShop} item={unit} columns={3} spacing={[8, 10]} width={664} top={208} bottom={14} centerX={0} />
  </Panel>
);
