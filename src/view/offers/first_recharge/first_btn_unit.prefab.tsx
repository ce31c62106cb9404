/*
 * Draws a tab in two states laid over each other, unselected and selected, each with its own name
 * label. The price lies outside both, so it stays visible whichever is active. The selected state
 * starts hidden.
 */
import { prefab } from '../../../engine';
import { Badge } from '../../../kit/badge';
import { look } from '../../../kit/text';
import { first_btn_unit } from './first_btn_unit';

/**
 * Kept as const so that 'center' and 'shrink' stay literal types when spread into the labels.
 */
const NAME = { left: 8, right: 8, height: 40, centerY: 14, align: 'center', overflow: 'shrink' } as const;

export default prefab(first_btn_unit, ui => (
  <button bind={ui.btnShop} width={220} height={92} zoom={1} click={ui.didClickThisBtn}>
    <node node={ui.ndNormal} frame="tab-off" left={0} right={0} top={0} bottom={0}>
      <label bind={ui.txtNormalName} {...NAME} {...look.tabOff} />
    </node>
    <node node={ui.ndSelect} frame="tab-on" left={0} right={0} top={0} bottom={0} active={false}>
      <label bind={ui.txtSelName} {...NAME} {...look.tabOn} string="任意金额" />
    </node>
    <label bind={ui.txtPrice} centerY={-20} {...look.accent} />
    <Badge id={0} bind={ui.redPoint} />
  </button>
));
