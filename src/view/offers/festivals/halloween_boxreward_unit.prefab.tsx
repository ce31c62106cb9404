/*
 * One great prize with its floor above it. The mask lies over the item to dim it, and the check
 * mark over the mask.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { halloween_boxreward_unit } from './halloween_boxreward_unit';

/**
 * The cell gets the same click as the whole unit, so a press on the item itself chooses it too.
 */
export default prefab(halloween_boxreward_unit, ui => (
  <button width={176} height={190} zoom={1} click={ui.didClick}>
    <sprite bind={ui.spFrame} frame="row" {...full} />
    <label bind={ui.lbFloor} top={12} centerX={0} {...look.heading} fontSize={24} />
    <ItemCell bind={ui.cell} size={94} named nameWidth={164} y={-2} click={ui.didClick} />
    <fill node={ui.ndMask} left={2} right={2} top={2} bottom={2} radius={8} color="#2a1c24" opacity={128} />
    <node node={ui.ndArrow} frame="check-on" right={8} top={8} width={38} height={38} active={false} />
  </button>
));
