import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { monthmid_bossrwd_unit } from './monthmid_bossrwd_unit';

export default prefab(monthmid_bossrwd_unit, ui => (
  <node frame="row" width={560} height={104}>
    <sprite bind={ui.spMedal} sizeMode="custom" left={14} centerY={0} width={48} height={56} />
    <label
      bind={ui.lbText}
      {...look.heading}
      fontSize={26}
      {...{ left: 64, width: 130, height: 72, lineHeight: 34, centerY: 0, align: 'center', overflow: 'shrink' }}
    />
    <ItemRow bind={ui.items} size={78} spacingX={8} right={16} centerY={0} />
  </node>
));
