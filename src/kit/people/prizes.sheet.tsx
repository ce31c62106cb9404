import { ITEM } from '../../../content/names';
import { Component, type Label, prefab } from '../../engine';
import { full } from '../full';
import type { item_row } from '../things/item_row';
import type { prize_row } from './prize_row';
import { OwnPrize, PrizeRow } from './prizes';

const ITEMS = [{ id: ITEM.recruitOrder, count: 20 }];

export class prizes_sheet extends Component {
  rows!: prize_row[];
  lbOwn!: Label;
  ownItems!: item_row;

  override onLoad(): void {
    this.rows[0].setPrize([1, 1], ITEMS);
    this.rows[1].setPrize([4, 10], ITEMS);
    this.lbOwn.string = '第7名';
    this.ownItems.setItems(ITEMS);
  }
}

export const title = '排行奖励';

export default prefab(prizes_sheet, ui => (
  <node {...full}>
    {[0, 1].map(i => (
      <node width={548} height={104} top={20 + i * 112} centerX={0}>
        <PrizeRow bind={ui.rows[i]} />
      </node>
    ))}
    <node width={548} height={400} top={0} centerX={0}>
      <OwnPrize rank={ui.lbOwn} rewards={ui.ownItems} />
    </node>
  </node>
));
