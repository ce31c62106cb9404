/*
 * Puts one hero card into a 114×174 node and passes it no click handler.
 */
import { prefab } from '../../../engine';
import { HeroCard } from '../../../kit/heroes/heroes';
import { card_unit } from './card_unit';

export default prefab(card_unit, ui => (
  <node width={114} height={174}>
    <HeroCard bind={ui.card} />
  </node>
));
