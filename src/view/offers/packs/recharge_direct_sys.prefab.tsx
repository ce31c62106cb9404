/*
 * Lays out the direct packs as a `PackPage` with room for two rows.
 */
import { prefab } from '../../../engine';
import { PackPage } from './pack_page';
import { recharge_direct_sys } from './recharge_direct_sys';

export default prefab(recharge_direct_sys, ui => (
  <PackPage ui={ui} picture="scene/courier" title="直购礼包" rim="jade" packs={2} />
));
