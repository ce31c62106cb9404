import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full, inFrame } from '../../../kit/full';
import { Stamp } from '../../../kit/offers/stamps';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { adgift_sys } from './adgift_sys';
import { Puppet } from './puppet';

export default prefab(adgift_sys, ui => (
  <Popup view={ui} title="影戏" height={660}>
    <node width={548} height={270} top={44} centerX={0}>
      <node {...inFrame} clips>
        <node frame="scene/shadows" />
        <Puppet name="lvbu" x={-96} y={-86} />
        <Puppet name="zhangfei" x={92} y={-86} mirrored after={0.5} />
      </node>
      <node frame="frame-scene" {...full} />
    </node>
    <node frame="row" width={548} height={160} top={328} centerX={0}>
      <ItemCell bind={ui.cell} size={104} named left={28} top={10} />
      <layout type="horizontal" left={176} centerY={0}>
        <label {...look.body} string="今日还可观看：" />
        <label bind={ui.txtCount} {...look.name} />
      </layout>
    </node>
    <TextButton
      text="观看视频"
      label={ui.txtVideo}
      node={ui.btnVideo}
      width={300}
      height={96}
      bottom={48}
      click={ui.didClickVideo}
    />
    <Stamp kind="got" node={ui.ndGot} bottom={60} centerX={0} />
  </Popup>
));
