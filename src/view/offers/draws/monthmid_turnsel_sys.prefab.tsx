/*
 * Shows a list with a row for each grade and one button to confirm. Choices are made inside the
 * rows; the button sends them all together.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { monthmid_turnsel_sys } from './monthmid_turnsel_sys';
import grade from './monthmid_turnsel_unit.prefab';

export default prefab(monthmid_turnsel_sys, ui => (
  <Popup view={ui} title="选择奖励" height={1092}>
    <List bind={ui.svGrades} item={grade} spacing={8} width={544} top={60} height={884} centerX={0} />
    <TextButton text="确定" width={280} height={92} bottom={44} centerX={0} click={ui.didClickSure} />
  </Popup>
));
