import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Field } from '../../../kit/field';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { legion_amount_pop } from './legion_amount_pop';

const WELL = { width: 530, height: 242, top: 74, centerX: 0 };

export default prefab(legion_amount_pop, ui => (
  <Popup view={ui} title="军团宣言" frame={ui.ndFrame} height={460} tapToClose={false}>
    <node frame="panel-well" {...WELL}>
      <label bind={ui.lbText} left={20} right={20} top={20} bottom={20} overflow="clamp" valign="top" {...look.body} />
    </node>
    <Field bind={ui.edText} lines {...WELL} fontSize={26} />
    <TextButton node={ui.ndChange} text="修 改" bottom={36} centerX={0} click={ui.didClickChange} />
    <node node={ui.ndWriting} left={0} right={0} bottom={36} height={88} active={false}>
      <TextButton role="silk" text="关 闭" left={46} centerY={0} click={ui.close} />
      <TextButton text="确定" right={46} centerY={0} click={ui.didClickSure} />
    </node>
  </Popup>
));
