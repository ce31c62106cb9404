/*
 * Places one named item cell in a 126 by 154 tile and sends its clicks to the script.
 */
import { prefab } from '../../../engine';
import { ItemCell } from '../../../kit/things/item';
import { card_book2_unit } from './card_book2_unit';

export default prefab(card_book2_unit, ui => (
  <node width={126} height={154}>
    <ItemCell bind={ui.cell} size={102} named top={9} centerX={0} click={ui.didClickNode} />
  </node>
));
