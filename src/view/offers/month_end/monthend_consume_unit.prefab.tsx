/*
 * Lays out one row of prizes: the ranks at the left, their rewards beside them, and a part to
 * press for the extra reward.
 */
import { prefab } from '../../../engine';
import { Press } from '../../../kit/button';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { monthend_consume_unit } from './monthend_consume_unit';

/**
 * The label of the ranks has no height here, because the component sets it by the number of lines.
 * It counts 36 for each, above the `lineHeight` of 32, so two lines get 72.
 */
export default prefab(monthend_consume_unit, ui => (
  <node frame="row" width={664} height={96}>
    <label
      bind={ui.lbRanks}
      {...look.heading}
      fontSize={26}
      left={10}
      centerY={0}
      width={104}
      lineHeight={32}
      align="center"
      overflow="shrink"
    />
    <ItemRow bind={ui.items} size={66} spacingX={6} left={118} centerY={0} />
    <Press node={ui.ndExtra} frame="panel-gain" width={316} height={78} right={8} centerY={0} click={ui.didClickExtra}>
      <node frame="chest-gold" width={40} height={37} left={8} centerY={0} />
      <label
        bind={ui.lbExtra}
        {...look.value}
        fontSize={20}
        left={52}
        right={4}
        centerY={0}
        height={62}
        lineHeight={28}
        overflow="shrink"
      />
    </Press>
  </node>
));
