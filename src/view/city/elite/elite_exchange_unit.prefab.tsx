import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { elite_exchange_unit } from './elite_exchange_unit';

const line = { left: 16, width: 196, height: 38, align: 'center', overflow: 'shrink' } as const;

export default prefab(elite_exchange_unit, ui => (
  <node frame="row" width={664} height={160}>
    <label bind={ui.txtName} {...line} centerY={22} {...look.value} fontSize={30} />
    <label bind={ui.txtLevel} {...line} centerY={-22} {...look.value} />
    <node frame="arrow-next" left={216} centerY={0} />
    <ItemCell bind={ui.gain} size={108} left={292} centerY={0} />
    <layout type="horizontal" top={14} right={20} width={200}>
      <label {...look.note} fontSize={23} string="花费：" />
      <label bind={ui.txtCost} {...look.value} fontSize={23} />
    </layout>
    <TextButton role="jade" text="置换" width={190} height={84} right={22} bottom={16} click={ui.didClickItem} />
  </node>
));
