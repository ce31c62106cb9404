import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { hallween_keepcharging_sys } from './hallween_keepcharging_sys';
import pack from './hallween_keepcharging_unit.prefab';
import { Town } from './town';

/** As large as the room that the packs leave in a usual window. */
const GIFTS = { width: 353, height: 172 };

export default prefab(hallween_keepcharging_sys, ui => (
  <node {...full}>
    <Town />
    <node frame="festival-gifts" {...GIFTS} bottom={8} centerX={0} />
    <List bind={ui.svPacks} item={pack} spacing={8} width={696} top={0} bottom={12} centerX={0} />
  </node>
));
