/*
 * Stacks the packs above a framed picture: the list ends at 14 + 804 = 818, and the picture starts
 * at 836.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { Packs } from './packs';
import { recharge_sys } from './recharge_sys';

export default prefab(recharge_sys, ui => (
  <node {...full}>
    <Packs ui={ui} top={14} height={804} />
    <FramedScene picture="scene/welfare-gold" width={652} height={0} top={836} centerX={0} />
  </node>
));
