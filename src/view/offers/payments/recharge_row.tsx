/*
 * Draws one reward row, with the limit label and the buy button laid inside the common RewardRow.
 * Which of them shows is decided in recharge_one_unit. A claim goes to didClickGet and a purchase
 * to didClickBtn, so the two taps stay apart.
 */
import type { Members } from '../../../engine';
import { PriceButton } from '../../../kit/offers/price';
import { RewardRow } from '../../../kit/offers/reward';
import { look } from '../../../kit/text';
import type { recharge_one_unit } from './recharge_one_unit';

interface RechargeRowProps {
  ui: Members<recharge_one_unit>;
  /**
   * Goes to the outer node and to the RewardRow alike, which keeps both equally wide.
   */
  width?: number;
}

/** A reward for payments, or a pack that is sold for money. */
export const RechargeRow = ({ ui, width = 664 }: RechargeRowProps) => (
  <node width={width} height={138}>
    <RewardRow bind={ui.row} width={width} height={138} itemsAt={{ bottom: 12, anchor: [0, 0] }} click={ui.didClickGet}>
      <label bind={ui.lbLimit} right={24} top={10} {...look.note} fontSize={22} />
      <node node={ui.btnBuy} right={18} bottom={14} width={168} height={72}>
        <PriceButton bind={ui.buy} width={168} click={ui.didClickBtn} />
      </node>
    </RewardRow>
  </node>
);
