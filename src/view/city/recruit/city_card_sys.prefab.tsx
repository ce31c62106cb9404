/*
 * Puts the recruitment of heroes into the shared `DrawScreen`, with three standing heroes and the
 * five chances. The heroes are bound by index to `ui.famous`, so `HEROES` must keep the order of
 * `FAMOUS` in the script.
 */
import { prefab } from '../../../engine';
import { Chances } from './chances';
import { city_card_sys } from './city_card_sys';
import { DrawScreen } from './draw_screen';
import { StandingHero } from './hero_stands';

/** With their feet over the panel. */
const HEROES = [
  { x: -212, bottom: 562, size: 2.5, nameY: 396 },
  { x: 220, bottom: 562, size: 2.5, nameY: 432 },
  { x: -2, bottom: 526, size: 2.9, nameY: 440 },
];

export default prefab(city_card_sys, ui => (
  <DrawScreen
    ui={ui}
    title="招募"
    kind="武将"
    picture="scene/gathering"
    figures={HEROES.map((hero, place) => <StandingHero bind={ui.famous[place]} {...hero} />)}
    chances={<Chances top={16} centerX={0} />}
  />
));
