import type { Members, NodeProps } from '../../../engine';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { look } from '../../../kit/text';
import unit from './city_shop_unit.prefab';
import type { common_shop_base } from './common_shop_base';
import wide from './wide_goods';

interface ShopGoodsProps extends Omit<NodeProps, 'width'> {
  /** The shop's members. */
  ui: Members<common_shop_base>;
  /** Where the merchant stands, 400 high: for a shop of few goods, whose cards are larger. */
  place?: string;
}

/** The merchant, who tells what he is paid in, above his goods. */
export const ShopGoods = ({ ui, place, ...rest }: ShopGoodsProps) => (
  <Panel {...rest}>
    <node width={664} height={place ? 400 : 184} top={16} centerX={0}>
      <sprite frame={place ?? 'scene/shop'} {...full} />
      {!!place && <node frame="panel-lacquer" width={330} height={102} left={10} top={12} />}
      <sprite frame="frame-scene" left={-4} right={-4} top={-4} bottom={-4} />
      <layout type="horizontal" align="center" spacingX={8} left={place ? 30 : 20} top={place ? 22 : 58}>
        <sprite bind={ui.spMoney} sizeMode="custom" width={44} height={44} />
        <label bind={ui.txtItemName} {...look.scene} fontSize={28} />
        <label bind={ui.txtItemNum} {...look.accent} fontSize={28} />
      </layout>
      <label bind={ui.txtGetWay} left={place ? 32 : 22} top={place ? 68 : 104} {...look.scene} fontSize={22} />
      <label bind={ui.txtTimeRefresh} left={place ? 32 : 22} top={place ? 122 : 136} {...look.scene} fontSize={22} />
    </node>
    <List
      bind={ui.vwShop}
      item={place ? wide : unit}
      columns={place ? 2 : 3}
      spacing={[8, 10]}
      width={664}
      top={place ? 428 : 208}
      bottom={14}
      centerX={0}
    />
  </Panel>
);
