/*
 * Two layers in one place, of which halloween_box_unit shows the one that is due: the contents,
 * with a button for choosing, and the closed box.
 */
import { prefab } from '../../../engine';
import { Press } from '../../../kit/button';
import { full } from '../../../kit/full';
import { ItemCell } from '../../../kit/things/item';
import { halloween_box_unit } from './halloween_box_unit';

const CELL = 104;
/**
 * Larger than the cell, so the closed box stands out by 8 on every side.
 */
const BOX = 120;

export default prefab(halloween_box_unit, ui => (
  <node width={CELL} height={CELL}>
    <node node={ui.ndContent} {...full}>
      <ItemCell bind={ui.cell} size={CELL} />
      <Press node={ui.ndAdd} width={CELL} height={CELL} click={ui.didClickAddBtn}>
        <node frame="add" width={48} height={48} />
      </Press>
    </node>
    <Press node={ui.ndBg} frame="festival-box" width={BOX} height={BOX} active={false} click={ui.didClickBgBtn} />
  </node>
));
