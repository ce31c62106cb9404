/*
 * Lays out a row of an exchange: the price on the left, the goods in the middle, and on the right
 * the limit above the button. The sold stamp and the lock plate share the place of the button and
 * start hidden; the script decides which of them shows. The lock plate comes last, so it is drawn
 * over the button, and it reaches 8 units past the button on either side.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Stamp } from '../../../kit/offers/stamps';
import { look } from '../../../kit/text';
import { ItemCell, ItemRow } from '../../../kit/things/item';
import { banquet_exchange_unit } from './banquet_exchange_unit';

export default prefab(banquet_exchange_unit, ui => (
  <node frame="row" width={664} height={154}>
    <ItemCell bind={ui.price} size={92} left={24} top={14} />
    <label
      bind={ui.txtPrice}
      left={12}
      bottom={10}
      width={116}
      height={32}
      align="center"
      overflow="shrink"
      {...look.value}
    />
    <node frame="arrow-next" left={130} centerY={0} />
    <ItemRow bind={ui.goods} size={92} named nameWidth={156} left={210} top={14} />
    <label
      bind={ui.txtLimitCount}
      right={20}
      width={190}
      height={32}
      top={14}
      align="center"
      {...look.note}
      fontSize={22}
      overflow="shrink"
    />
    <TextButton
      node={ui.ndBuy}
      role="jade"
      text="兑换"
      width={190}
      height={84}
      right={20}
      bottom={16}
      click={ui.didClickExChange}
    />
    <Stamp kind="sold" node={ui.ndHaveExc} right={36} centerY={0} active={false} />
    <node node={ui.ndLock} frame="row-off" right={12} top={8} bottom={8} width={206} active={false}>
      <label bind={ui.txtLock} width={190} height={34} align="center" overflow="shrink" {...look.note} />
    </node>
  </node>
));
