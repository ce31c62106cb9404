/*
 * Lays out one niche as a button, with the piece at 0.62 of its size, a lock and a name, all of
 * which its handler sets.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { palacekings_book_unit } from './palacekings_book_unit';

export default prefab(palacekings_book_unit, ui => (
  <button width={336} height={262} zoom={1} click={ui.didClick}>
    <sprite bind={ui.spNiche} />
    <sprite bind={ui.spPiece} y={19} scale={0.62} />
    <node node={ui.ndLock} frame="slot-lock" right={36} top={34} />
    <label bind={ui.lbName} bottom={6} centerX={0} {...look.scene} fontSize={26} />
  </button>
));
