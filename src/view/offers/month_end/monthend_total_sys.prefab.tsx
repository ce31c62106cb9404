/*
 * Sets the shared page of total payments into a silk panel, under a title of its own.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { TotalPage } from '../payments/total_page';
import { monthend_total_sys } from './monthend_total_sys';

export default prefab(monthend_total_sys, ui => (
  <node {...full}>
    <node frame="panel-silk" width={700} top={8} bottom={10} centerX={0}>
      <TotalPage ui={ui} title="月末累充" />
    </node>
  </node>
));
