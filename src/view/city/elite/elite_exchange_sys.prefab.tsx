import { prefab } from '../../../engine';
import { Empty } from '../../../kit/gaps';
import { ListPage } from '../../../kit/list';
import { TabBar } from '../../../kit/tabs';
import { Window } from '../../../kit/window';
import { Hall, Owned } from '../recruit/hall';
import { elite_exchange_sys } from './elite_exchange_sys';
import row from './elite_exchange_unit.prefab';

export default prefab(elite_exchange_sys, ui => (
  <Window view={ui} title="武将置换">
    <Hall>
      <Owned icon="exchange-token" count={ui.txtItem} />
    </Hall>
    <TabBar bind={ui.tabs} tabs={['武将置换', '道具置换']} choose={ui._setShowItem} width={400} left={14} top={204} />
    <ListPage bind={ui.vexaScoll} item={row} spacing={10} top={276}>
      <Empty node={ui.ndEmpty} picture="table" text="暂无可置换的武将" onSilk active={false} />
    </ListPage>
  </Window>
));
