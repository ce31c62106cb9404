/*
 * Lays out one grade: its name and the tabs of its sets in the upper line, and the prizes of the
 * chosen set with their chances beneath. Both strips are filled by the unit.
 */
import { prefab } from '../../../engine';
import { Few } from '../../../kit/list';
import { look } from '../../../kit/text';
import chance from './monthmid_chance_unit.prefab';
import option from './monthmid_select_unit.prefab';
import { monthmid_turnsel_unit } from './monthmid_turnsel_unit';

export default prefab(monthmid_turnsel_unit, ui => (
  <node frame="row" width={540} height={214}>
    <label bind={ui.lbName} left={16} top={26} {...look.heading} fontSize={26} />
    <node frame="seg" width={416} height={76} right={14} top={7}>
      <Few bind={ui.vwSets} item={option} width={405} left={6} top={4} />
    </node>
    <Few bind={ui.vwPrizes} item={chance} width={529} left={3} top={84} />
  </node>
));
