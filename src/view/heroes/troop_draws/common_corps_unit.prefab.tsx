/*
 * Shows a troop card at a reduced scale and passes its clicks to the script.
 */
import { prefab } from '../../../engine';
import { TroopCard } from '../troops/cards';
import { common_corps_unit } from './common_corps_unit';

/**
 * The node shrinks with the card, to 134.4 by 208.32.
 */
const SCALE = 0.84;

export default prefab(common_corps_unit, ui => (
  <node width={160 * SCALE} height={248 * SCALE}>
    <TroopCard bind={ui.card} scale={SCALE} click={ui.didClick} />
  </node>
));
