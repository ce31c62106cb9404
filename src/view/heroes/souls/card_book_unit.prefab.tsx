/*
 * Draws a tile that is one large button: its cell takes no clicks, so `didClickNode` answers for
 * the whole. The light and the mark start hidden.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { ItemCell } from '../../../kit/things/item';
import { card_book_unit } from './card_book_unit';

/**
 * Shared by the box and its mark, so they cover each other.
 */
const BOX = { width: 38, height: 38 };

export default prefab(card_book_unit, ui => (
  <button width={126} height={154} click={ui.didClickNode}>
    <node node={ui.ndLight} frame="row-on" {...full} active={false} />
    <ItemCell bind={ui.cell} size={102} named interactable={false} top={9} centerX={0} />
    <node node={ui.ndBox} frame="check" {...BOX} right={6} top={5}>
      <node node={ui.ndMark} frame="check-on" {...BOX} active={false} />
    </node>
  </button>
));
