import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { Packs } from './packs';
import { recharge_sys } from './recharge_sys';

export default prefab(recharge_sys, ui => (
  <node {...full}>
    <Packs ui={ui} top={14} bottom={14} />
  </node>
));
