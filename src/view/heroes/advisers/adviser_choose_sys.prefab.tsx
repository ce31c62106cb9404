import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { adviser_choose_sys } from './adviser_choose_sys';
import adviser_choose_unit from './adviser_choose_unit.prefab';

/** Five rows. */
const HEIGHT = 752;

export default prefab(adviser_choose_sys, ui => (
  <Popup view={ui} title="选择军师">
    <List
      bind={ui.svItems}
      items={[adviser_choose_unit, adviser_choose_unit]}
      width={540}
      height={HEIGHT}
      maxHeight={HEIGHT}
      spacing={8}
    />
  </Popup>
));
