import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Field } from '../../../kit/field';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { presets } from './gm_presets';
import { gm_sys } from './gm_sys';

const WIDTH = 536;
const GAP = 10;
const BUTTON = { width: (WIDTH - 2 * GAP) / 3, height: 72 };

export default prefab(gm_sys, ui => (
  <Popup view={ui} title="测试指令" height={1040} close={ui.didclickCloseBtn}>
    <node node={ui.ndCommands} width={WIDTH} top={56} bottom={40} centerX={0}>
      <scroll left={0} right={0} top={0} bottom={110}>
        <layout type="grid" width={WIDTH} spacingX={GAP} spacingY={GAP}>
          {presets.map(preset => (
            <button frame="row" {...BUTTON} click={ui.clickBtn} data={preset}>
              <label {...look.value} fontSize={23} string={preset.name} />
            </button>
          ))}
        </layout>
      </scroll>
      <Field bind={ui.edInput} width={350} height={80} left={0} bottom={2} placeholder="指令或数值" />
      <TextButton text="发送" width={176} height={84} right={0} bottom={0} click={ui.didclickSendBtn} />
    </node>
    <scroll node={ui.ndText} width={WIDTH} top={56} bottom={40} centerX={0} active={false}>
      <rich bind={ui.rtColors} {...look.body} lineHeight={42} maxWidth={WIDTH} />
    </scroll>
  </Popup>
));
