import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { PartBar } from '../../common/pages/part_bar';
import { card_book2_pop } from './card_book2_pop';
import card_book2_unit from './card_book2_unit.prefab';

export default prefab(card_book2_pop, ui => (
  <Popup view={ui} title="阵法图鉴" height={470}>
    <PartBar bind={ui.tabs} width={540} rows={2} top={64} centerX={0} />
    <node frame="panel-well" width={540} top={224} bottom={44} centerX={0}>
      <List
        bind={ui.svTrigrams}
        item={card_book2_unit}
        columns={4}
        spacing={[5, 6]}
        padding={6}
        width={530}
        top={4}
        bottom={4}
        centerX={0}
      />
    </node>
  </Popup>
));
