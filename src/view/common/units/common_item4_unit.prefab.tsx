/*
 * A button with an icon and a text. Unless centred, the text starts at -18, 8 past the icon's
 * right edge at -26.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { common_item4_unit } from './common_item4_unit';

export default prefab(common_item4_unit, ui => (
  <button width={150} height={48} click={ui.didClickItem}>
    <sprite bind={ui.spItem} sizeMode="custom" x={-48} width={44} height={44} />
    <rich bind={ui.txtItem} x={-18} {...look.value} />
  </button>
));
