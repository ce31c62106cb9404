import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { Costs } from '../../../kit/things/costs';
import { TroopDetail } from './cards';
import { corp_promotion_sys } from './corp_promotion_sys';

export default prefab(corp_promotion_sys, ui => (
  <Popup view={ui} title="兵种晋升">
    <TroopDetail bind={ui.now} />
    <node node={ui.ndRaise} width={544} height={510}>
      <node frame="arrow-next" rotation={90} scale={0.7} top={0} centerX={0} />
      <TroopDetail bind={ui.next} isNext top={52} centerX={0} />
      <Costs bind={ui.costs} named top={346} centerX={0} />
      <TextButton text="升星" bottom={8} centerX={0} click={ui.didClickItemUp} />
    </node>
    <node node={ui.ndTop} width={544} height={80}>
      <label {...look.heading} string="已满级" />
    </node>
  </Popup>
));
