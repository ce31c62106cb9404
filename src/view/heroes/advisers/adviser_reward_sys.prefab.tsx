import { prefab, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full, inFrame } from '../../../kit/full';
import { Popup } from '../../../kit/popup';
import { turning } from '../../../kit/scenery/turning';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { adviser_reward_sys } from './adviser_reward_sys';
import { AdviserScroll } from './scroll';

export default prefab(adviser_reward_sys, ui => (
  <Popup view={ui} title="合成成功" titleLabel={ui.lbTitle}>
    <node node={ui.ndAdviser} width={540} height={308}>
      <node {...inFrame} clips>
        <node frame="scene/council" anchor={[0.5, 0]} bottom={-76} />
        <node frame="glow" width={480} height={480}>
          {use(turning)}
        </node>
      </node>
      <node frame="frame-scene" {...full} />
      <AdviserScroll bind={ui.adviser} scale={1.22} />
    </node>
    <label bind={ui.lbResult} {...look.body} lineHeight={48} />
    <ItemRow bind={ui.items} named />
    <TextButton text="确定" width={280} height={92} click={ui.close} />
  </Popup>
));
