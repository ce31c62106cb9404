import { prefab } from '../../../engine';
import { Popup } from '../../../kit/popup';
import { ItemRow } from '../../../kit/things/item';
import { world_prereward_sys } from './world_prereward_sys';

export default prefab(world_prereward_sys, ui => (
  <Popup view={ui} title="奖励预览" height={760}>
    <ItemRow
      bind={ui.items}
      type="grid"
      width={540}
      size={108}
      spacingX={12}
      spacingY={14}
      named
      top={60}
      centerX={0}
    />
  </Popup>
));
