import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { adviser_reward_sys } from './adviser_reward_sys';

export default prefab(adviser_reward_sys, ui => (
  <Popup view={ui} title="合成成功" titleLabel={ui.lbTitle}>
    <label bind={ui.lbResult} {...look.body} lineHeight={48} />
    <ItemRow bind={ui.items} named />
    <TextButton text="确定" width={280} height={92} click={ui.close} />
  </Popup>
));
