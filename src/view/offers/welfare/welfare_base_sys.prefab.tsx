/*
 * Fills the hub's frame with its title, tab width and the text for no pages.
 */
import { prefab } from '../../../engine';
import { HubFrame } from './hub_frame';
import { welfare_base_sys } from './welfare_base_sys';

export default prefab(welfare_base_sys, ui => (
  <HubFrame ui={ui} title="福利" tabWidth={136} empty="通关第1关后，福利自来" tabbed />
));
