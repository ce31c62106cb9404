import type { Members, NodeProps } from '../../../engine';
import { full } from '../../../kit/full';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import unit from './city_shop_unit.prefab';
import type { common_shop_base } from './common_shop_base';
import wide from './wide_goods';

interface PurseProps {
  ui: Members<common_shop_base>;
  /** Of its first line. */
  left: number;
  top: number;
  /** From there to the last line. */
  height: number;
}

/** What the merchant is paid in, and where that comes from. */
const Purse = ({ ui, left, top, height }: PurseProps) => (
  <>
    <layout type="horizontal" align="center" spacingX={8} left={left} top={top}>
      <sprite bind={ui.spMoney} sizeMode="custom" width={44} height={44} />
      <label bind={ui.txtItemName} {...look.scene} fontSize={28} />
      <label bind={ui.txtItemNum} {...look.accent} fontSize={28} />
    </layout>
    <label bind={ui.txtGetWay} left={left + 2} top={top + 46} {...look.scene} fontSize={22} />
    <label bind={ui.txtTimeRefresh} left={left + 2} top={top + height} {...look.scene} fontSize={22} />
  </>
);

interface ShopGoodsProps extends Omit<NodeProps, 'width'> {
  /** The shop's members. */
  ui: Members<common_shop_base>;
  /** Where the merchant stands, 400 high: for a shop of few goods, whose cards are larger. */
  place?: string;
}

const WIDTH = 664;
const LIST = { width: WIDTH, spacing: [8, 10], centerX: 0 } as const;

/** The merchant, who tells what he is paid in, above his goods. */
export const ShopGoods = ({ ui, place, ...rest }: ShopGoodsProps) => (
  <Panel hills={!place} {...rest}>
    {place ? (
      <>
        <FramedScene
          picture={place}
          width={WIDTH}
          height={400}
          top={16}
          centerX={0}
          front={
            <>
              <node frame="panel-lacquer" width={330} height={102} left={10} top={12} />
              <Purse ui={ui} left={30} top={22} height={100} />
            </>
          }
        />
        <List bind={ui.vwShop} item={wide} columns={2} height={710} top={428} {...LIST} />
      </>
    ) : (
      <>
        <node width={WIDTH} height={184} top={16} centerX={0}>
          <sprite frame="scene/shop" {...full} />
          <sprite frame="frame-scene" left={-4} right={-4} top={-4} bottom={-4} />
          <Purse ui={ui} left={20} top={58} height={78} />
        </node>
        <List bind={ui.vwShop} item={unit} columns={3} top={208} bottom={14} {...LIST} />
        <Empty node={ui.ndEmpty} picture="table" text="货品随新功能开启而上架" onSilk active={false} />
      </>
    )}
  </Panel>
);
