/*
 * Builds the popup for choosing rewards: one framed row of options for each slot and a button that
 * confirms. Each frame is the parent of its row, which lets hallween_keepcharging_pop hide the
 * frame of a slot without options.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Few } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { hallween_keepcharging_pop } from './hallween_keepcharging_pop';
import option from './hallween_keepcharging2_unit.prefab';

const SLOTS = [0, 1, 2, 3];

export default prefab(hallween_keepcharging_pop, ui => (
  <Popup view={ui} title="选择奖励">
    {SLOTS.map(slot => (
      <node frame="row" width={532} height={182}>
        <Few bind={ui.slots[slot]} item={option} width={520} align="center" spacingX={4} y={0} />
      </node>
    ))}
    <TextButton text="确定" click={ui.didClickChoose} />
  </Popup>
));
