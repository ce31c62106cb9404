/*
 * Shows the stamps, seals, price buttons and banners side by side on one panel. The prefab binds
 * six price buttons by index, and onLoad takes them apart in that order and gives them their
 * prices. The buttons have no click of their own here.
 */
import { CURRENCY } from '../../../content/names';
import { Component, prefab } from '../../engine';
import { full } from '../full';
import { Panel } from '../panel';
import { Banner } from './banner';
import { PriceButton } from './price';
import type { price_button } from './price_button';
import { Discount, Seal, Stamp } from './stamps';

export class stamps_sheet extends Component {
  prices!: price_button[];

  override onLoad(): void {
    const [money, cheaper, sold, currency, lower, short] = this.prices;
    money.setMoney(30);
    // The second number is the former price, struck through above the button as ¥198.
    cheaper.setMoney(98, 198);
    sold.setSoldOut();
    currency.setPrice({ id: CURRENCY.coin, count: 680 });
    lower.setPrice({ id: CURRENCY.gold, count: 160 }, 200);
    short.setPrice({ id: CURRENCY.gold, count: 500_000 });
  }
}

export const title = '价签与印章';

/**
 * Price buttons stand three to a row: for i = 4, x is 1 × 210 − 210 = 0 and y is 240 − 110 = 130.
 */
export default prefab(stamps_sheet, ui => (
  <node {...full}>
    <Panel top={10} height={1080}>
      <Stamp kind="got" x={-230} y={450} />
      <Stamp kind="sold" x={-50} y={450} />
      <Stamp kind="sign" x={90} y={450} />
      <Discount text="8折" x={200} y={450} />
      <Seal text="限购" x={-200} y={350} />
      <Seal text="已申请" x={0} y={350} />
      {[0, 1, 2, 3, 4, 5].map(i => (
        <PriceButton bind={ui.prices[i]} x={(i % 3) * 210 - 210} y={240 - Math.floor(i / 3) * 110} />
      ))}
      {(['spring', 'clock', 'scholar', 'gold'] as const).map((theme, i) => (
        <Banner theme={theme} title="每日签到" y={-20 - i * 144} />
      ))}
    </Panel>
  </node>
));
