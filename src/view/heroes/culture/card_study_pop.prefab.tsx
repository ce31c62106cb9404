import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { Cost } from '../../../kit/things/costs';
import { ItemRow } from '../../../kit/things/item';
import { card_study_pop } from './card_study_pop';

export default prefab(card_study_pop, ui => (
  <Popup view={ui} title="重置研习">
    <node frame="showcase" width={540} height={96}>
      <label bind={ui.lbName} {...look.scene} fontSize={34} />
    </node>
    <label bind={ui.lbTip} width={500} height={64} align="center" overflow="clamp" {...look.note} lineHeight={32} />
    <ItemRow bind={ui.rewards} named />
    <Cost bind={ui.price} />
    <TextButton text="重置" width={280} height={92} click={ui.didClickUninstall} />
  </Popup>
));
