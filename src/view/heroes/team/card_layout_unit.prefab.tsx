import { prefab } from '../../../engine';
import { HeroCard } from '../../../kit/heroes/heroes';
import { card_layout_unit } from './card_layout_unit';

export default prefab(card_layout_unit, ui => (
  <node width={114} height={174}>
    <HeroCard bind={ui.card} />
  </node>
));
