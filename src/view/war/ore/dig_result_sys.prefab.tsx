/*
 * Draws the popup for a finished dig: the miner at the mine, the log of robberies, and the
 * remaining rewards. Its button merely closes the view; the request for the reward follows from
 * that in onDestroy of dig_result_sys.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { dig_result_sys } from './dig_result_sys';
import { MineMouth } from './mine_mouth';

export default prefab(dig_result_sys, ui => (
  <Popup view={ui} title="采矿完成">
    <MineMouth miner={ui.spMiner} heap={ui.spHeap} name={ui.txtName} />
    <rich bind={ui.rtLog} {...look.body} fontSize={24} lineHeight={36} align="center" />
    <node width={528} height={156}>
      <ItemRow bind={ui.rewards} size={104} named spacingX={20} centerX={0} centerY={0} />
    </node>
    <TextButton role="red" text="收下" click={ui.close} />
  </Popup>
));
