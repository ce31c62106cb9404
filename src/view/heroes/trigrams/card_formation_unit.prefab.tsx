/*
 * A trigram's face without button or frame; the script's own slots serve as `parts`.
 */
import { prefab } from '../../../engine';
import { card_formation_unit } from './card_formation_unit';
import { SIZE, TrigramFace } from './trigram_cell';

export default prefab(card_formation_unit, ui => (
  <node width={SIZE} height={SIZE}>
    <TrigramFace parts={ui} />
  </node>
));
