/*
 * Puts the list of offers below the picture of the shared rush page, which brings the time ribbon
 * with it.
 */
import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { rush_limited_sys } from './rush_limited_sys';
import unit from './rush_limited_unit.prefab';
import { RushPage } from './rush_page';

export default prefab(rush_limited_sys, ui => (
  <RushPage ui={ui} height={216} picture="scene/rush-market">
    <List bind={ui.svOffers} item={unit} spacing={8} padding={4} width={664} top={252} height={718} centerX={0} />
  </RushPage>
));
