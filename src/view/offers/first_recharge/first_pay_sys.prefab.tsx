import { prefab } from '../../../engine';
import { Panel } from '../../../kit/panel';
import { Speech } from '../../../kit/scenery/speech';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { Controls } from './controls';
import { first_pay_sys } from './first_pay_sys';
import { COLUMN, OfferScene } from './offer_scene';

export default prefab(first_pay_sys, ui => (
  <OfferScene title="首充豪礼" close={ui.close} figure={ui.figure} name={ui.txtName}>
    <Speech text="愿随主公，共定天下！" width={300} x={186} y={326} />
    <label {...COLUMN} y={212} {...look.plate} fontSize={34} string="首次充值即得" />
    <Panel top={916} height={348} centerX={0}>
      <ItemRow bind={ui.rewards} named top={24} centerX={0} />
      <Controls ui={ui} />
    </Panel>
  </OfferScene>
));
