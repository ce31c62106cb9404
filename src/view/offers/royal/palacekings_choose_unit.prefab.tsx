/*
 * Lays out one reward as a row with its cell, name, number owned and tick. The cell has the same
 * click as the row, so a tap on the picture chooses too.
 */
import { prefab } from '../../../engine';
import { Tick } from '../../../kit/controls/check';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { palacekings_choose_unit } from './palacekings_choose_unit';

export default prefab(palacekings_choose_unit, ui => (
  <button frame="row" width={540} height={116} zoom={1} click={ui.didClick}>
    <ItemCell bind={ui.cell} size={92} left={13} centerY={0} click={ui.didClick} />
    <label bind={ui.lbName} left={124} centerY={20} {...look.name} />
    <label bind={ui.lbOwned} left={124} centerY={-20} {...look.note} />
    <Tick tick={ui.ndTick} right={24} centerY={0} />
  </button>
));
