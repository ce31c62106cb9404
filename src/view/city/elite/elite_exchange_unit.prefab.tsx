import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { elite_exchange_unit } from './elite_exchange_unit';

const line = { left: 122, width: 108, height: 38, overflow: 'shrink' } as const;

export default prefab(elite_exchange_unit, ui => (
  <node frame="row" width={664} height={160}>
    <ItemCell bind={ui.hero} size={100} left={12} centerY={0} />
    <label bind={ui.txtName} {...line} centerY={22} {...look.value} fontSize={30} />
    <label bind={ui.txtLevel} {...line} centerY={-22} {...look.value} />
    <node frame="arrow-next" left={236} centerY={0} />
    <ItemCell bind={ui.gain} size={100} left={312} centerY={0} />
    <layout type="horizontal" top={14} right={20} width={212}>
      <label {...look.note} fontSize={23} string="花费：" />
      <label bind={ui.txtCost} {...look.value} fontSize={23} />
    </layout>
    <TextButton role="jade" text="置换" width={190} height={84} right={22} bottom={16} click={ui.didClickItem} />
  </node>
));
