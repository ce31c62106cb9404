import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Field } from '../../../kit/field';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { setting_sys } from './setting_sys';

const WIDTH = 530;

export default prefab(setting_sys, ui => (
  <Popup view={ui} title="设置" frame={ui.ndFrame} height={540}>
    <node frame="panel-lacquer" width={WIDTH} height={146} top={54} centerX={0}>
      <node frame="cell-6" left={18} centerY={0} width={112} height={112}>
        <sprite bind={ui.spHead} sizeMode="custom" width={88} height={88} />
      </node>
      <label bind={ui.txtName} left={150} centerY={24} {...look.plate} />
      <label bind={ui.txtRoleId} left={150} centerY={-24} {...look.onDark} />
    </node>
    <button frame="row" width={WIDTH} height={72} top={212} centerX={0} zoom={0.98} click={ui.diClickHide}>
      <label bind={ui.txtExchange} {...look.heading} string="礼包兑换" />
      <node node={ui.ndArrow} frame="ico-arrow" right={24} centerY={0} width={32} height={32} rotation={90} />
    </button>
    <node node={ui.ndHide} width={WIDTH} height={104} top={284} centerX={0}>
      <Field bind={ui.txtInput} width={340} height={80} left={0} top={14} placeholder="请输入礼包码" />
      <TextButton text="兑换" width={176} height={84} right={0} top={12} click={ui.didClickSend} />
    </node>
    <TextButton text="" label={ui.txtVoice} role="silk" x={-138} width={254} bottom={40} click={ui.didClickSetting} />
    <TextButton text="切换账号" role="jade" x={138} width={254} bottom={40} click={ui.didClickSwitch} />
  </Popup>
));
