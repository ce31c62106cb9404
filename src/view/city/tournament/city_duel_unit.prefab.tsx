/*
 * Draws one seat with its holder, texts and challenge button. All of it is placed from the feet at
 * 0: figure and name above, the plate with the rank and the button below. The class hides parts
 * and moves the name when the seat is free.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Figure } from '../../../kit/scenery/figure';
import { look } from '../../../kit/text';
import { city_duel_unit } from './city_duel_unit';

const LINE = { width: 184, height: 34, align: 'center', overflow: 'shrink' } as const;

/** Stands where the feet of its holder do. */
export default prefab(city_duel_unit, ui => (
  <node>
    <node frame="tourney-seat" y={55} />
    <Figure sprite={ui.spHero} size={0.25} />
    <label bind={ui.txtName} y={163} {...LINE} {...look.scene} />
    <label bind={ui.txtLevel} y={137} {...LINE} {...look.scene} fontSize={22} />
    <node frame="city-plate" width={92} height={36} y={-21}>
      <label bind={ui.txtNum} {...look.accent} fontSize={22} />
    </node>
    <TextButton node={ui.ndButton} text="挑战" role="jade" width={144} height={72} y={-74} click={ui.didClickChange} />
  </node>
));
