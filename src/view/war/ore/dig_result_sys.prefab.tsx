import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { dig_result_sys } from './dig_result_sys';

export default prefab(dig_result_sys, ui => (
  <Popup view={ui} title="采矿完成" height={660}>
    <sprite bind={ui.spHeap} frame="ore-heap-1" sizeMode="custom" width={150} height={104} top={70} centerX={0} />
    <label bind={ui.txtName} {...look.value} fontSize={30} top={182} centerX={0} />
    <ItemRow bind={ui.rewards} size={104} named spacingX={20} top={236} centerX={0} />
    <node frame="panel-well" width={520} height={124} top={392} centerX={0}>
      <rich bind={ui.rtLog} {...look.body} fontSize={24} align="center" />
    </node>
    <TextButton role="red" text="收下" bottom={36} centerX={0} click={ui.close} />
  </Popup>
));
