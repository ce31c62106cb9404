import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Heading } from '../../../kit/panel';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { dig_atk_sys } from './dig_atk_sys';

export default prefab(dig_atk_sys, ui => (
  <Popup view={ui} title="掠夺矿石" height={540}>
    <node frame="row" width={540} height={132} top={64} centerX={0}>
      <label bind={ui.txtName} {...look.name} left={28} top={20} />
      <label bind={ui.txtLevel} {...look.value} right={28} top={24} />
      <label {...look.note} left={28} top={76} string="军团：" />
      <label bind={ui.txtLegion} {...look.value} left={104} top={76} />
    </node>
    <Heading text="可掠夺" width={540} top={214} />
    <ItemRow bind={ui.rewards} size={100} named top={264} centerX={0} />
    <TextButton role="red" text="掠夺" bottom={42} centerX={0} click={ui.didClickAtkDig} />
  </Popup>
));
