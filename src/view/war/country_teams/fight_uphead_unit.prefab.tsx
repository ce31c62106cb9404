/*
 * Puts the shared head on a node that carries the script.
 */
import { prefab } from '../../../engine';
import { fight_uphead_unit } from './fight_uphead_unit';
import { Head } from './leader_head';

export default prefab(fight_uphead_unit, ui => (
  <node>
    <Head parts={ui} />
  </node>
));
