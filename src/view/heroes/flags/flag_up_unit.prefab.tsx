import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { flag_up_unit } from './flag_up_unit';

const TEXT = { left: 128, width: 250 } as const;

export default prefab(flag_up_unit, ui => (
  <node frame="row" width={540} height={152}>
    <ItemCell bind={ui.cell} size={100} left={14} centerY={1} />
    <layout type="horizontal" align="center" spacingX={16} left={TEXT.left} top={16}>
      <label bind={ui.lbName} {...look.name} />
      <label bind={ui.lbCount} {...look.note} fontSize={22} />
    </layout>
    <label
      bind={ui.lbGain}
      {...TEXT}
      top={52}
      height={88}
      overflow="shrink"
      {...look.note}
      fontSize={22}
      lineHeight={28}
    />
    <TextButton role="jade" text="选择" width={136} height={76} right={14} centerY={1} click={ui.didClickSelectItem} />
  </node>
));
