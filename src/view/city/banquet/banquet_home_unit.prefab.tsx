/*
 * Draws one row of the banquet list as a button over its whole area. Both feast strips fill the
 * same place, and `banquet_home_unit` activates the one for the kind of banquet.
 */
import { prefab } from '../../../engine';
import { full, inFrame } from '../../../kit/full';
import { look } from '../../../kit/text';
import { banquet_home_unit } from './banquet_home_unit';

/**
 * Shared by name and time, so both start at the same edge and shrink beyond 380, clear of the
 * pills on the right.
 */
const text = { left: 32, width: 380, align: 'left', overflow: 'shrink' } as const;

/**
 * The light reaches 8 beyond the row on both sides, 696 + 16 = 712, which is just the width of the
 * list that holds it.
 */
export default prefab(banquet_home_unit, ui => (
  <button width={696} height={164} zoom={1} click={ui.didClickThis}>
    <node node={ui.ndNormalBan} frame="scene/feast-strip-1" {...inFrame} />
    <node node={ui.ndHighBan} frame="scene/feast-strip-2" {...inFrame} />
    <node frame="frame-scene" {...full} />
    <label bind={ui.txtBanquetName} {...text} height={48} top={32} {...look.plate} fontSize={36} />
    <label bind={ui.txtLeftTime} {...text} height={34} top={94} {...look.scene} />
    <node frame="pill" right={18} bottom={18} width={176} height={44}>
      <label bind={ui.txtGain} {...look.scene} fontSize={22} />
    </node>
    <node node={ui.ndHaveEnter} frame="pill" right={18} top={18} width={126} height={44} active={false}>
      <label {...look.scene} color="#7fe0a8" string="已入席" />
    </node>
    <node node={ui.ndLight} frame="select" left={-8} right={-8} top={-8} bottom={-8} active={false} />
  </button>
));
