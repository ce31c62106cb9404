/*
 * Lays out the popup of star skills: a titled frame with one scrolling list, whose rows
 * mechanism_skill_sys supplies.
 */
import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { mechanism_skill_sys } from './mechanism_skill_sys';
import star from './mechanism_skill_unit.prefab';

export default prefab(mechanism_skill_sys, ui => (
  <Popup view={ui} title="星级技能" height={880}>
    <List bind={ui.svStars} item={star} width={548} top={58} bottom={36} centerX={0} spacing={8} />
  </Popup>
));
