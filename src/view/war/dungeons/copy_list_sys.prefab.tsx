import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Vista } from '../../../kit/scenery/landscape';
import { HEADER, NAVIGATION, WIDTH, Window } from '../../../kit/window';
import { copy_list_sys } from './copy_list_sys';
import row from './copy_list_unit.prefab';

const VALLEY = { height: 1720, ground: '#e7efd2' };

export default prefab(copy_list_sys, ui => (
  <Window view={ui} title="副 本" tabbed>
    {/* its gates stand behind the rows of the list, also in a high window */}
    <node width={WIDTH} centerX={0} top={-HEADER} bottom={-NAVIGATION}>
      <Vista picture="scene/dungeons" height={VALLEY.height} ground={VALLEY.ground} />
    </node>
    <List bind={ui.svDungeons} item={row} spacing={8} padding={14} width={712} top={0} bottom={0} centerX={0} />
  </Window>
));
