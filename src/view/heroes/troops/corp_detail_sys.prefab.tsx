import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Popup } from '../../../kit/popup';
import { TroopDetail } from './cards';
import { corp_detail_sys } from './corp_detail_sys';

export default prefab(corp_detail_sys, ui => (
  <Popup view={ui} title="兵种详情" titleLabel={ui.lbTitle}>
    <TroopDetail bind={ui.detail} />
    <TextButton node={ui.ndMelt} role="silk" text="熔炼" click={ui.didClickItem} />
  </Popup>
));
