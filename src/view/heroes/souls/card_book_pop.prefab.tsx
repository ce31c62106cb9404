/*
 * Puts a bar of tabs above a grid of `card_book_unit` tiles in a popup; `card_book_pop` fills
 * both, and the chosen tab decides what the grid shows.
 */
import { prefab } from '../../../engine';
import { Popup } from '../../../kit/popup';
import { PartBar } from '../../common/pages/part_bar';
import { Tiles } from '../pages/tiles';
import { card_book_pop } from './card_book_pop';
import card_book_unit from './card_book_unit.prefab';

export default prefab(card_book_pop, ui => (
  <Popup view={ui} title="战魂图鉴" height={900}>
    <PartBar bind={ui.tabs} width={540} top={64} centerX={0} />
    <Tiles bind={ui.svSouls} item={card_book_unit} top={152} bottom={44} />
  </Popup>
));
