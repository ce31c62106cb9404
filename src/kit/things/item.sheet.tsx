import { CURRENCY, GEAR, HERO, ITEM } from '../../../content/names';
import { Component, type Label, prefab } from '../../engine';
import { TextButton } from '../button';
import { full } from '../full';
import { ListRow, Panel } from '../panel';
import type { tab_bar } from '../tab_bar';
import { TabBar } from '../tabs';
import { look } from '../text';
import { ItemCell, Price } from './item';
import type { item_cell } from './item_cell';
import type { price_tag } from './price_tag';

/** One of each quality, then heroes, an item with a level and an empty place. */
const ITEMS = [
  { id: GEAR.clothArmour, count: 512 },
  { id: 1052, count: 88 },
  { id: ITEM.coinChest, count: 1 },
  { id: ITEM.goodHeroBox, count: 36 },
  { id: ITEM.weaponChoice, count: 128_000 },
  { id: GEAR.qilinSword, lv: 12 },
  { id: ITEM.goldForRank, count: 3 },
  { id: HERO.lvBu },
  { id: HERO.sunShangxiang },
  undefined,
];

export class item_sheet extends Component {
  lbChosen!: Label;
  lbNames!: Label[];
  lbFacts!: Label[];
  cells!: item_cell[];
  prices!: price_tag[];
  tabs!: tab_bar;

  override onLoad(): void {
    this.cells.forEach((cell, i) => {
      cell.setItem(ITEMS[i % ITEMS.length]);
    });
    this.prices.forEach((price, i) => {
      price.setPrice({ id: CURRENCY.coin, count: 10 ** (i + 3) });
    });
    this.lbNames[0].string = '金宝箱';
    this.lbNames[1].string = '金将替身·进阶十二连抽';
    for (const label of this.lbFacts) label.string = '每日限购 3/5';
    this.tabs.choose(0);
  }

  didChooseTab(index: number): void {
    this.lbChosen.string = `第${index + 1}页`;
  }

  didClickCell({ item }: item_cell): void {
    this.lbChosen.string = `物品 ${item?.id}`;
  }
}

export const title = '物品';

export default prefab(item_sheet, ui => (
  <node {...full}>
    <TabBar
      bind={ui.tabs}
      tabs={['道具', '装备', '武将', '饰品', '锦囊', '神兵']}
      choose={ui.didChooseTab}
      left={14}
      top={10}
    />
    <Panel height={880} top={82} heading="物品">
      {[0, 1, 2, 3, 4, 5, 6, 7, 8, 9].map(i => (
        <ItemCell bind={ui.cells[i]} named x={(i % 5) * 130 - 260} y={280 - Math.floor(i / 5) * 166} />
      ))}
      <ItemCell bind={ui.cells[10]} size={90} x={-270} y={-50} />
      <ItemCell bind={ui.cells[11]} size={72} x={-170} y={-50} />
      <ItemCell bind={ui.cells[12]} size={90} x={-70} y={-50} click={ui.didClickCell} />
      <Price bind={ui.prices[0]} x={70} y={-50} />
      <Price bind={ui.prices[1]} x={220} y={-50} />
      <label bind={ui.lbChosen} y={-130} {...look.body} />
      {[0, 1].map(i => (
        <ListRow
          cell={<ItemCell bind={ui.cells[13 + i]} size={100} />}
          name={ui.lbNames[i]}
          facts={ui.lbFacts[i]}
          width={640}
          y={-220 - i * 132}
        >
          <Price bind={ui.prices[2 + i]} />
          <TextButton text={i ? '已售罄' : '购买'} role={i ? 'off' : 'red'} width={160} height={80} />
        </ListRow>
      ))}
    </Panel>
  </node>
));
