/*
 * Lays out a popup with one rule text; the script overwrites the title and fills the text.
 */
import { prefab } from '../../../engine';
import { Popup } from '../../../kit/popup';
import { RuleText } from '../../common/rules/rule_text';
import { city_rate_sys } from './city_rate_sys';

export default prefab(city_rate_sys, ui => (
  <Popup view={ui} title="概率说明" titleLabel={ui.txtName}>
    <RuleText bind={ui.txtDetail} />
  </Popup>
));
