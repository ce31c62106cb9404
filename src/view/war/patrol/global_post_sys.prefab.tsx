import { prefab } from '../../../engine';
import { Few } from '../../../kit/list';
import { Window } from '../../../kit/window';
import { global_post_sys } from './global_post_sys';
import row from './global_post_unit.prefab';
import { Hall } from './hall';

export default prefab(global_post_sys, ui => (
  <Window view={ui} title="驿站">
    <Hall picture="scene/post-hall" />
    <Few bind={ui.svTasks} item={row} width={560} spacingX={16} spacingY={24} y={52} />
  </Window>
));
