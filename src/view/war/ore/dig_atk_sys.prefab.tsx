/*
 * Lays out the popup that comes before a robbery: the miner with his heap, his level and legion,
 * what can be taken, and the button. It holds only fixed captions; the script sets the rest from
 * the chosen target.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Heading } from '../../../kit/panel';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { dig_atk_sys } from './dig_atk_sys';
import { MineMouth } from './mine_mouth';

export default prefab(dig_atk_sys, ui => (
  <Popup view={ui} title="掠夺矿石">
    <MineMouth miner={ui.spMiner} heap={ui.spHeap} name={ui.txtName} />
    <layout type="horizontal" align="center" spacingX={10}>
      <label bind={ui.txtLevel} {...look.value} />
      <node width={20} height={1} />
      <label {...look.note} string="军团" />
      <label bind={ui.txtLegion} {...look.value} />
    </layout>
    <Heading text="可掠夺" width={528} />
    <ItemRow bind={ui.rewards} size={100} named />
    <TextButton role="red" text="掠夺" click={ui.didClickAtkDig} />
  </Popup>
));
