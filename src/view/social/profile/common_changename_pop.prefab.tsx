import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Field } from '../../../kit/field';
import { Popup } from '../../../kit/popup';
import { Costs } from '../../../kit/things/costs';
import { common_changename_pop } from './common_changename_pop';

export default prefab(common_changename_pop, ui => (
  <Popup view={ui} title="更改名字" height={390} tapToClose={false}>
    <Field bind={ui.editName} width={526} height={86} top={82} centerX={0} />
    <Costs bind={ui.cost} top={198} centerX={0} />
    <TextButton text="确定" width={260} bottom={36} centerX={0} click={ui.clickSure} />
  </Popup>
));
