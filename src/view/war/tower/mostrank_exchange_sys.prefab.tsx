/*
 * Lays out the tower shop: a picture with the countdown, the coins the player owns, and the list
 * of offers on a panel. The component fills `time` and `lbOwned` itself, while `vwShop` comes from
 * its base class.
 */
import { prefab } from '../../../engine';
import { CurrencyPill } from '../../../kit/gauge';
import { List } from '../../../kit/list';
import { SceneHead } from '../../../kit/offers/banner';
import { Panel } from '../../../kit/panel';
import { Window } from '../../../kit/window';
import row from '../../common/shops/banquet_exchange_unit.prefab';
import { mostrank_exchange_sys } from './mostrank_exchange_sys';

export default prefab(mostrank_exchange_sys, ui => (
  <Window view={ui} title="试炼商店">
    <SceneHead picture="scene/tower-shop" rim="rust" time={ui.time} top={20} centerX={0} />
    <CurrencyPill icon="itemicon/token-coin" amount={ui.lbOwned} left={56} top={62} />
    <Panel top={226} bottom={18} centerX={0}>
      <List bind={ui.vwShop} item={row} spacing={8} width={664} top={14} bottom={14} centerX={0} />
    </Panel>
  </Window>
));
