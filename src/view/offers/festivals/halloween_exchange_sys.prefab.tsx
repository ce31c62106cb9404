/*
 * The time left at the top and the list of offers below, whose rows are those of the limited
 * exchange.
 */
import { prefab } from '../../../engine';
import { TimeRibbon } from '../../../kit/controls/time';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import row from '../exchanges/limit_exchange_unit.prefab';
import { halloween_exchange_sys } from './halloween_exchange_sys';

export default prefab(halloween_exchange_sys, ui => (
  <node {...full}>
    <TimeRibbon bind={ui.time} left={14} top={0} />
    <List bind={ui.svOffers} item={row} spacing={10} width={664} top={66} bottom={12} centerX={0} />
  </node>
));
