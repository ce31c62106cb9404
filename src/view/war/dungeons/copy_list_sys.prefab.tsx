import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Window } from '../../../kit/window';
import { copy_list_sys } from './copy_list_sys';
import row from './copy_list_unit.prefab';
import { Valley } from './valley';

export default prefab(copy_list_sys, ui => (
  <Window view={ui} title="副 本" tabbed>
    <Valley />
    <List bind={ui.svDungeons} item={row} spacing={8} padding={14} width={712} top={0} bottom={0} centerX={0} />
  </Window>
));
