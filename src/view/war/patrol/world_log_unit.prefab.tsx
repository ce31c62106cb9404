import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { world_log_unit } from './world_log_unit';

const LEFT = 88;

export default prefab(world_log_unit, ui => (
  <node frame="row" width={548} height={128}>
    <sprite bind={ui.spMark} frame="mark-won" left={16} centerY={0} />
    <layout type="vertical" spacingY={4} left={LEFT} centerY={0}>
      <rich bind={ui.rtLine} {...look.body} fontSize={24} lineHeight={34} maxWidth={250} />
      <label bind={ui.lbTime} {...look.note} fontSize={22} />
    </layout>
    <ItemRow bind={ui.gains} size={60} spacingX={6} right={14} centerY={0} />
  </node>
));
