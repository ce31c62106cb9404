/*
 * Draws a hero card with a tick box. `ndLight` is an empty node, needed because `setLight` writes
 * to it unchecked.
 */
import { prefab } from '../../../engine';
import { HeroCard } from '../../../kit/heroes/heroes';
import { common_bag3_unit } from './common_bag3_unit';
import { TickBox } from './gear_card';

export default prefab(common_bag3_unit, ui => (
  <node width={126} height={184}>
    <HeroCard bind={ui.card} click={ui.didClick} />
    <node node={ui.ndLight} active={false} />
    <TickBox ui={ui} />
  </node>
));
