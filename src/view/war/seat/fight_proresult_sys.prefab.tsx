import { prefab, set } from '../../../engine';
import { full } from '../../../kit/full';
import { Burst } from '../../../kit/scenery/burst';
import { look } from '../../../kit/text';
import { fight_proresult_sys } from './fight_proresult_sys';

const BATTLES = ['第一场', '第二场', '第三场'];

export default prefab(fight_proresult_sys, ui => (
  <node {...full}>
    {set(ui.winFull, true)}
    {set(ui.winMask, true)}
    {set(ui.switch, true)}
    <node node={ui.popupNode}>
      <node node={ui.ndSeal}>
        <Burst y={170} />
        <node frame="rank-seal-2" anchor={[0.5, 0]} y={30} scale={2.4} />
      </node>
      <node frame="panel-window" width={636} height={322} y={-128}>
        <label bind={ui.txtResult} {...look.heading} fontSize={34} top={52} centerX={0} />
        <layout type="horizontal" spacingX={12} bottom={46} centerX={0}>
          {BATTLES.map((name, place) => (
            <node node={ui.ndBattles[place]} frame="row" width={174} height={160}>
              <label {...look.note} top={12} centerX={0} string={name} />
              <sprite bind={ui.spMarks[place]} frame="stamp-won" y={-18} />
            </node>
          ))}
        </layout>
      </node>
      <label bind={ui.txtUnderCloseTips} y={-414} {...look.scene} fontSize={25} />
    </node>
  </node>
));
