import { prefab, set } from '../../../engine';
import { TAB_HEIGHT } from '../../../kit/tabs';
import { WIDTH } from '../../../kit/window';
import tab from '../../common/pages/common_topbtn_unit.prefab';
import { ActivityWindow } from './activity_window';
import { weekend_hack_sys } from './weekend_hack_sys';

/** The street goes on beside the content, as in a mirror. */
const STREETS = [-1, 0, 1];

export default prefab(weekend_hack_sys, ui => (
  <ActivityWindow ui={ui} tabsHeight={TAB_HEIGHT} tabsTop={14}>
    {set(ui.pfbTab, tab)}
    {STREETS.map(place => (
      <sprite
        frame="scene/weekend"
        sizeMode="custom"
        x={place * WIDTH}
        top={0}
        bottom={0}
        width={WIDTH}
        scale={[place ? -1 : 1, 1]}
      />
    ))}
    <sprite frame="header" type="tiled" width={3 * WIDTH} top={0} height={96} />
  </ActivityWindow>
));
