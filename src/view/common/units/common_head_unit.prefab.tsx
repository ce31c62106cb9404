/*
 * A head button whose glow, cover and tick start hidden; `initData` and `setLight` switch them.
 */
import { prefab } from '../../../engine';
import { common_head_unit } from './common_head_unit';

/**
 * Negative insets let the glow reach 14 beyond each edge, so it measures 140 around the button of
 * 112.
 */
const HALO = { left: -14, right: -14, top: -14, bottom: -14 };
const SIZE = 112;

export default prefab(common_head_unit, ui => (
  <button width={SIZE} height={SIZE} click={ui.didClickNode}>
    <node node={ui.ndLight} frame="select" {...HALO} active={false} />
    <sprite bind={ui.spFrame} frame="cell-0" sizeMode="custom" width={SIZE} height={SIZE} />
    <sprite bind={ui.spHead} sizeMode="custom" width={92} height={92} />
    <fill node={ui.ndHide} width={92} height={92} color="#0d1a33" opacity={150} active={false} />
    <node node={ui.ndSelect} frame="check-on" right={0} bottom={0} width={40} height={40} active={false} />
  </button>
));
