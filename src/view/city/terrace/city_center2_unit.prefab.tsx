import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { ENOUGH, look } from '../../../kit/text';
import { Cost } from '../../../kit/things/costs';
import { ItemRow } from '../../../kit/things/item';
import { city_center2_unit } from './city_center2_unit';
import { Easel } from './easel';

const LEFT = 168;

export default prefab(city_center2_unit, ui => (
  <node frame="row" width={552} height={222}>
    <Easel bind={ui.stand} x={-196} y={-88} scale={0.9} />
    <label bind={ui.txtName} {...look.name} left={LEFT} top={18} />
    <layout type="horizontal" spacingX={6} right={24} top={22}>
      <label bind={ui.txtLeftFinger} {...look.note} fontSize={22} />
      <label bind={ui.txtFinger} {...look.note} fontSize={22} />
    </layout>
    <ItemRow bind={ui.ndGet} size={70} left={LEFT} top={58} />
    <label bind={ui.txtTime} {...look.note} fontSize={22} right={24} top={58} />
    <label node={ui.ndFree} {...look.name} color={ENOUGH} left={LEFT + 4} bottom={30} string="免费" />
    <Cost plain node={ui.ndCost} bind={ui.price} width={124} height={46} left={LEFT} bottom={24} />
    <TextButton text="作画" role="jade" width={160} height={74} right={16} bottom={10} click={ui.didClickBtn} />
  </node>
));
