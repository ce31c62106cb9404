/*
 * A hero card that hands its clicks to the unit, with a badge that stays hidden until `setData`
 * decides.
 */
import { prefab } from '../../../engine';
import { HeroCard } from '../../../kit/heroes/heroes';
import { common_card_unit } from './common_card_unit';

export default prefab(common_card_unit, ui => (
  <node width={114} height={174}>
    <HeroCard bind={ui.card} click={ui.didClickCard} />
    <node node={ui.ndShine} frame="badge" right={-8} top={-8} active={false} />
  </node>
));
