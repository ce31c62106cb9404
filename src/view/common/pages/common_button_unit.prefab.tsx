/*
 * Puts a strip for the buttons beside one inactive sample tab, which the script clones for each
 * text it is given.
 */
import { prefab } from '../../../engine';
import { Strip, TAB_HEIGHT } from '../../../kit/tabs';
import { common_button_unit } from './common_button_unit';
import { SampleTab } from './sample_tab';

export default prefab(common_button_unit, ui => (
  <node width={696} height={TAB_HEIGHT}>
    <Strip bind={ui.strip} content={ui.content} />
    <SampleTab node={ui.ndButton} frame="tab-off" on="tab-on" width={105} height={TAB_HEIGHT} textY={-4} />
  </node>
));
