import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { fight_hjreward_unit } from './fight_hjreward_unit';

const line = { width: 120, height: 30, align: 'center', overflow: 'shrink' } as const;

export default prefab(fight_hjreward_unit, ui => (
  <node frame="row" width={132} height={174}>
    <ItemCell bind={ui.cell} size={96} y={25} />
    <label bind={ui.txtName} {...look.value} fontSize={22} {...line} y={-42} />
    <label bind={ui.txtCount} {...look.value} {...line} y={-68} />
  </node>
));
