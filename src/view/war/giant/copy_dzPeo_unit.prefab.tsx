/*
 * Lays out one line of the giant's ranking. Medal and rank number overlap at the left, as showRank
 * gets both; three lines of 44 fit the list's 136.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { copy_dzPeo_unit } from './copy_dzPeo_unit';

export default prefab(copy_dzPeo_unit, ui => (
  <node width={386} height={44}>
    <sprite bind={ui.spMedal} sizeMode="custom" left={8} centerY={0} width={36} height={42} />
    <label bind={ui.txtRank} {...look.scene} left={14} centerY={0} />
    <rich bind={ui.rtName} {...look.scene} left={60} centerY={0} />
    <label bind={ui.txtDamage} {...look.accent} right={6} centerY={0} />
  </node>
));
