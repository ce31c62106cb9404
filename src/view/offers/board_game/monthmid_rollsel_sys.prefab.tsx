import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Popup } from '../../../kit/popup';
import { Filter } from '../../../kit/tabs';
import { monthmid_rollsel_sys } from './monthmid_rollsel_sys';
import { PrizeOptions } from './prize_options';

export default prefab(monthmid_rollsel_sys, ui => (
  <Popup view={ui} title="选择奖励">
    <Filter bind={ui.tabs} tabs={['天字礼', '地字礼', '人字礼']} choose={ui.showType} width={532} />
    <node frame="row" width={532} height={182}>
      <PrizeOptions option={ui.ndOption} centerX={0} />
    </node>
    <TextButton node={ui.btnSure} text="确定" click={ui.didClickSure} />
  </Popup>
));
