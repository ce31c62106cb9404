/*
 * Lays out a hero with either a figure or a head above the name. Both pictures lie in ndFigure and
 * the name outside it, so the line-up can hide the hero and keep the name while flags are shown.
 */
import { prefab, use } from '../../../engine';
import { entity_static_player } from '../../../entities/entity_static_player';
import { look } from '../../../kit/text';
import { main_embattle_unit } from './main_embattle_unit';
import { FEET, ROOM } from './places';

const SCALE = 1.1;
const HEAD = 130;

export default prefab(main_embattle_unit, ui => (
  <node {...ROOM}>
    <node node={ui.ndFigure}>
      <node y={FEET} scale={SCALE}>
        <node>{use(entity_static_player, { bind: ui.figure })}</node>
      </node>
      <sprite bind={ui.spHead} sizeMode="custom" width={HEAD} height={HEAD} />
    </node>
    <label bind={ui.lbName} y={FEET - 40} {...look.scene} />
  </node>
));
