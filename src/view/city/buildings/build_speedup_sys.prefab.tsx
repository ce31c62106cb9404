/*
 * Lays out the popup for speeding up an upgrade: a list of things to choose from and one button
 * that uses the chosen one.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { build_speedup_sys } from './build_speedup_sys';
import row from './build_speedup_unit.prefab';

export default prefab(build_speedup_sys, ui => (
  <Popup view={ui} title="升级加速" height={620}>
    <List bind={ui.vwItem} item={row} spacing={10} width={540} height={400} top={60} centerX={0} />
    <TextButton role="main" text="使用" width={300} height={88} bottom={44} centerX={0} click={ui.didClickUseItem} />
  </Popup>
));
