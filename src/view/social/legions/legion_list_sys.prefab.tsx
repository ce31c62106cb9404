/*
 * Lays out the list of legions between a scene above and the button to found one below, with a
 * hidden notice for an empty list.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { legion_list_sys } from './legion_list_sys';
import row from './legion_list_unit.prefab';
import { Scene } from './scene';

/**
 * The list stretches with the window; its bottom of 142 clears the button, which reaches up to 38
 * + 94 = 132.
 */
export default prefab(legion_list_sys, ui => (
  <node {...full}>
    <Scene picture="legion-camp" height={196} top={12} />
    <List bind={ui.svLegions} item={row} spacing={8} width={696} top={216} bottom={142} centerX={0} />
    <Empty node={ui.ndEmpty} picture="drum" text="尚无军团，何不振臂一呼" y={0} active={false} />
    <TextButton text="创建军团" width={308} height={94} bottom={38} centerX={0} click={ui.didClickCreateBtn} />
  </node>
));
