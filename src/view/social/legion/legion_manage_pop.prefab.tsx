import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { legion_manage_pop } from './legion_manage_pop';

const WIDTH = 300;

export default prefab(legion_manage_pop, ui => (
  <Popup view={ui} title="成员管理">
    <node frame="row" width={540} height={124}>
      <sprite bind={ui.spPost} sizeMode="custom" width={92} height={92} left={18} centerY={0} />
      <label bind={ui.lbName} {...look.name} left={128} centerY={22} />
      <layout type="horizontal" align="center" spacingX={10} left={128} centerY={-22}>
        <label string="贡献" {...look.note} />
        <label bind={ui.lbGiven} {...look.value} />
        <label bind={ui.lbState} {...look.note} />
      </layout>
    </node>
    <TextButton node={ui.ndLeader} role="jade" text="转让军团长" width={WIDTH} click={ui.didClickMengzhu} />
    <TextButton node={ui.ndDeputy} role="jade" text="任副军团长" width={WIDTH} click={ui.didClickFuMengzhu} />
    <TextButton node={ui.ndElite} role="jade" text="任为精英" width={WIDTH} click={ui.didClickJinYin} />
    <TextButton node={ui.ndRelease} role="silk" text="解除职位" width={WIDTH} click={ui.didClickJieChu} />
    <TextButton role="silk" text="移出军团" width={WIDTH} click={ui.didClickKick} />
  </Popup>
));
