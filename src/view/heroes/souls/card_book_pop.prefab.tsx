import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { PartBar } from '../../common/pages/part_bar';
import { card_book_pop } from './card_book_pop';
import card_book_unit from './card_book_unit.prefab';

export default prefab(card_book_pop, ui => (
  <Popup view={ui} title="战魂图鉴" height={860}>
    <PartBar bind={ui.tabs} width={540} top={64} centerX={0} />
    <node frame="panel-well" width={540} top={152} bottom={44} centerX={0}>
      <List
        bind={ui.svSouls}
        item={card_book_unit}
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
