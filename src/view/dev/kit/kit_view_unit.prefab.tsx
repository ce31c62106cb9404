/*
 * Draws one entry of a list of views: a button whose label shrinks long names to fit instead of
 * cutting them.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { kit_view_unit } from './kit_view_unit';

export default prefab(kit_view_unit, ui => (
  <button frame="row" width={316} height={64} click={ui.didClick}>
    <label bind={ui.lbName} {...look.body} fontSize={22} width={296} height={40} align="center" overflow="shrink" />
  </button>
));
