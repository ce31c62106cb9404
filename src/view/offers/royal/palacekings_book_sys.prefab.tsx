/*
 * Draws a full window as a cabinet, with a two-column list of treasures between its cornice and
 * the lower edge. The handler fills the list and the count in the corner.
 */
import { prefab, set } from '../../../engine';
import { List } from '../../../kit/list';
import { CornerText, WIDTH, Window } from '../../../kit/window';
import { palacekings_book_sys } from './palacekings_book_sys';
import piece from './palacekings_book_unit.prefab';

const CORNICE = 92;
/** Where the niches of all pieces end. */
const DRAWERS = 1160;
/** Others stand beside it in a wide window. */
const CABINETS = [-1, 0, 1];

/**
 * The list is 676 wide because two niches of 336 and a gap of 4 just fill it. The cornices come
 * after the list so that they lie over it.
 */
export default prefab(palacekings_book_sys, ui => (
  <Window view={ui} title="图鉴" corner={<CornerText label={ui.lbCount} width={170} />}>
    {set(ui.winFull, true)}
    {CABINETS.map(place => (
      <sprite frame="royal-cabinet" type="tiled" x={place * WIDTH} width={WIDTH} top={0} bottom={0}>
        <node frame="scene/royal-drawers" top={DRAWERS} />
      </sprite>
    ))}
    <List bind={ui.svPieces} item={piece} columns={2} spacing={4} width={676} top={CORNICE} bottom={0} centerX={0} />
    {CABINETS.map(place => (
      <node frame="royal-cornice" x={place * WIDTH} top={0} />
    ))}
  </Window>
));
