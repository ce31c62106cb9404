/*
 * Lays out the popup that shops of this kind share, with gold owned and time left in a line above
 * the list of goods. The caller hands in the view whose fields the markup binds, and may set
 * another title and height.
 */
import { type Members, set } from '../../../engine';
import { Countdown } from '../../../kit/controls/time';
import { CurrencyPill } from '../../../kit/gauge';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import row from '../../common/shops/banquet_exchange_unit.prefab';
import type { draw_shop } from './draw_shop';

/**
 * Serves both as the view's own width and as that of the list, so the two cannot drift apart.
 */
const ROW = 552;

interface DrawShopProps {
  ui: Members<draw_shop>;
  title: string;
  height?: number;
}

/** A shop over the page on which one draws. */
export const DrawShop = ({ ui, title, height = 800 }: DrawShopProps) => (
  <Popup view={ui} title={title} height={height}>
    {set(ui.width, ROW)}
    <CurrencyPill icon="itemicon/ingot-bare" amount={ui.lbOwned} left={54} top={62} />
    <layout type="horizontal" right={40} top={68}>
      <label {...look.note} string="剩余时间：" />
      <Countdown bind={ui.time} {...look.value} />
    </layout>
    <List bind={ui.vwShop} item={row} spacing={8} width={ROW} top={118} bottom={32} centerX={0} />
  </Popup>
);
