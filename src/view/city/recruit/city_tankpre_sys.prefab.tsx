/*
 * Lays out the preview in four columns. The order of `items` is a rule: the script picks by
 * `showType`, so 0 must be the hero and 1 the troop.
 */
import { prefab } from '../../../engine';
import { ListPage } from '../../../kit/list';
import { Window } from '../../../kit/window';
import troop from '../../heroes/troop_draws/common_corps_unit.prefab';
import { city_tankpre_sys } from './city_tankpre_sys';
import hero from './city_tankpre_unit.prefab';
import { Hall } from './hall';

export default prefab(city_tankpre_sys, ui => (
  <Window view={ui} title="武将预览" titleLabel={ui.lbTitle}>
    <Hall />
    <ListPage bind={ui.vwTankPre} items={[hero, troop]} columns={4} spacing={8} top={200} />
  </Window>
));
