/*
 * Lays out one row of the choice: picture, name and tick. Both the row and the picture call
 * `didClick`, so a touch on the picture chooses the thing as well.
 */
import { prefab } from '../../../engine';
import { Tick } from '../../../kit/controls/check';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { bag_choice_unit } from './bag_choice_unit';

export default prefab(bag_choice_unit, ui => (
  <button frame="row" width={540} height={116} zoom={1} click={ui.didClick}>
    <ItemCell bind={ui.cell} size={92} left={13} centerY={0} click={ui.didClick} />
    <rich bind={ui.rtName} left={124} centerY={0} {...look.name} />
    <Tick tick={ui.ndTick} right={24} centerY={0} />
  </button>
));
