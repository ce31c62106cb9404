/*
 * Lays out a prize as one big button, with a light behind it and a tick in its corner. The icon
 * takes no taps itself, so that a tap on it picks the prize and does not go to the item.
 */
import { prefab } from '../../../engine';
import { LIGHT } from '../../../kit/draws/ring';
import { ItemCell } from '../../../kit/things/item';
import { consumer_choice2_unit } from './consumer_choice2_unit';

const CELL = 84;

export default prefab(consumer_choice2_unit, ui => (
  <button width={105} height={126} quick click={ui.didClick}>
    <node node={ui.ndLight} frame="select" width={CELL + LIGHT} height={CELL + LIGHT} y={17} active={false} />
    <ItemCell bind={ui.cell} size={CELL} named nameWidth={104} y={17} interactable={false}>
      <node node={ui.ndArrow} frame="check-on" x={-34} y={34} width={38} height={38} active={false} />
    </ItemCell>
  </button>
));
