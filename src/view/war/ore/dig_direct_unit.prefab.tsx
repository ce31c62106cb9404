/*
 * Draws one row of the direct choice: heap, name, yield, duration with risk, and a button to dig.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { ENOUGH, look } from '../../../kit/text';
import { Price } from '../../../kit/things/item';
import { dig_direct_unit } from './dig_direct_unit';

/**
 * The free label and the price share one small node at the right, so initData must show just one
 * of them. The yield is a single text of unknown length and shrinks to fit its 240 by 32 box.
 */
export default prefab(dig_direct_unit, ui => (
  <node frame="row" width={540} height={148}>
    <sprite bind={ui.spHeap} frame="ore-heap-1" sizeMode="custom" width={110} height={76} left={14} centerY={4} />
    <label bind={ui.txtName} {...look.value} fontSize={27} left={140} top={18} />
    <label
      bind={ui.txtThings}
      {...look.value}
      fontSize={22}
      left={140}
      top={62}
      width={240}
      height={32}
      overflow="shrink"
    />
    <label bind={ui.txtSafe} {...look.note} fontSize={22} left={140} top={100} />
    <node right={14} top={10} width={160} height={40}>
      <label node={ui.ndFree} {...look.value} color={ENOUGH} string="免费" />
      <Price bind={ui.price} size={32} />
    </node>
    <TextButton role="jade" text="采矿" width={160} height={78} right={14} bottom={12} click={ui.didClickDirectDig} />
  </node>
));
