/*
 * Fills the page with one scrolling list, whose rows are halloween_task_unit and whose data
 * halloween_task_sys supplies through svTasks.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { halloween_task_sys } from './halloween_task_sys';
import task from './halloween_task_unit.prefab';

export default prefab(halloween_task_sys, ui => (
  <node {...full}>
    <List bind={ui.svTasks} item={task} spacing={6} width={696} top={0} bottom={12} centerX={0} />
  </node>
));
