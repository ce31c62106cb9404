/*
 * Builds a node with entity_static_player on it and a shadow as its child.
 */
import { prefab } from '../engine';
import { entity_static_player } from './entity_static_player';
import { Shadow } from './shadow';

export default prefab(entity_static_player, () => (
  <node>
    <Shadow />
  </node>
));
