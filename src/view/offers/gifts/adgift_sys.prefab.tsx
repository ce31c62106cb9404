import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Stamp } from '../../../kit/offers/stamps';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { adgift_sys } from './adgift_sys';

export default prefab(adgift_sys, ui => (
  <Popup view={ui} title="影戏" height={520}>
    <ItemCell bind={ui.cell} size={150} named top={64} centerX={0} />
    <layout type="horizontal" top={286} centerX={0}>
      <label {...look.note} string="今日还可观看：" />
      <label bind={ui.txtCount} {...look.name} />
    </layout>
    <TextButton
      role="jade"
      text="观看视频"
      label={ui.txtVideo}
      node={ui.btnVideo}
      bottom={50}
      centerX={0}
      click={ui.didClickVideo}
    />
    <Stamp kind="got" node={ui.ndGot} bottom={60} centerX={0} />
  </Popup>
));
