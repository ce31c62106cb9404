/*
 * Sets a banner over a grid with six columns. `sign_sys` fills it through `svDays` with one cell
 * per day, so a month of 30 days takes five rows.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Banner } from '../../../kit/offers/banner';
import day from './main_sign_unit.prefab';
import { sign_sys } from './sign_sys';

export default prefab(sign_sys, ui => (
  <node {...full}>
    <Banner theme="spring" title="每日签到" top={22} centerX={0} />
    <List
      bind={ui.svDays}
      item={day}
      columns={6}
      spacing={[8, 6]}
      padding={6}
      width={680}
      top={152}
      height={708}
      centerX={0}
    />
  </node>
));
