/*
 * Lays out the weekly packs as a `PackPage` with room for three rows.
 */
import { prefab } from '../../../engine';
import { PackPage } from './pack_page';
import { recharge_one_sys } from './recharge_one_sys';

export default prefab(recharge_one_sys, ui => (
  <PackPage ui={ui} picture="scene/quay" title="每周礼包" rim="rust" packs={3} />
));
