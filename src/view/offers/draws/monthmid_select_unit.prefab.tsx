/*
 * Makes the whole tab one button, and gives the unit's own fields to the tab's faces.
 */
import { prefab } from '../../../engine';
import { TabFaces } from '../../../kit/tabs';
import { monthmid_select_unit } from './monthmid_select_unit';

export default prefab(monthmid_select_unit, ui => (
  <button width={101} height={68} zoom={1} quick click={ui.didClick}>
    <TabFaces parts={ui} kind="part" />
  </button>
));
