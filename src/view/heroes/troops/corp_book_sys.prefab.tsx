import { prefab } from '../../../engine';
import { ListPage } from '../../../kit/list';
import { Window } from '../../../kit/window';
import { corp_book_sys } from './corp_book_sys';
import troop from './corp_item_unit.prefab';
import { DrillGround } from './drill_ground';

export default prefab(corp_book_sys, ui => (
  <Window view={ui} title="兵种图鉴">
    <DrillGround height={296} top={14} />
    <ListPage bind={ui.svTroops} item={troop} columns={4} spacing={[8, -52]} top={324} />
  </Window>
));
