import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { endless_rank3_unit } from './endless_rank3_unit';

export default prefab(endless_rank3_unit, ui => (
  <node frame="row" width={548} height={104}>
    <label bind={ui.lbRank} left={24} centerY={0} width={190} height={40} overflow="shrink" {...look.name} />
    <ItemRow bind={ui.rewards} size={82} right={20} centerY={1} />
  </node>
));
