/*
 * Lays out a tab button and hands its script two heights, 64 at rest and TAB_HEIGHT when selected,
 * in place of the script's own 52; showSelect puts them on the inner node.
 */
import { prefab, set } from '../../../engine';
import { Badge } from '../../../kit/badge';
import { TAB_HEIGHT, TabFaces } from '../../../kit/tabs';
import { shop_btn_unit } from './shop_btn_unit';

const REST_HEIGHT = 64;

export default prefab(shop_btn_unit, ui => (
  <button bind={ui.btnShop} width={132} height={TAB_HEIGHT} zoom={1} click={ui.didClickThisBtn}>
    {set(ui.defaultH, REST_HEIGHT)}
    {set(ui.selectH, TAB_HEIGHT)}
    <node node={ui.ndBtn} left={0} right={0} bottom={0} height={REST_HEIGHT}>
      <TabFaces parts={ui} />
    </node>
    <Badge id={0} bind={ui.redPoint} />
  </button>
));
