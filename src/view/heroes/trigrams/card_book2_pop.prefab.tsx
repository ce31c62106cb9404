/*
 * Lays out the handbook popup: set tabs in two rows on top and, from 224 down, a tile list that
 * draws its entries with `card_book2_unit`.
 */
import { prefab } from '../../../engine';
import { Popup } from '../../../kit/popup';
import { PartBar } from '../../common/pages/part_bar';
import { Tiles } from '../pages/tiles';
import { card_book2_pop } from './card_book2_pop';
import card_book2_unit from './card_book2_unit.prefab';

export default prefab(card_book2_pop, ui => (
  <Popup view={ui} title="阵法图鉴" height={470}>
    <PartBar bind={ui.tabs} width={540} rows={2} top={64} centerX={0} />
    <Tiles bind={ui.svTrigrams} item={card_book2_unit} top={224} bottom={44} />
  </Popup>
));
