/*
 * Lays out the popup of rankings, with tabs on top, the list below them and the player's own rank
 * at the foot.
 */
import { prefab } from '../../../engine';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { PartBar } from '../../common/pages/part_bar';
import { hegemony_rank_sys } from './hegemony_rank_sys';
import row from './hegemony_rank_unit.prefab';

/**
 * The notice starts hidden, because a list that has not arrived yet must not look like an empty
 * one.
 */
export default prefab(hegemony_rank_sys, ui => (
  <Popup view={ui} title="争霸排行" height={1040}>
    <PartBar bind={ui.tabs} width={546} top={62} centerX={0} />
    <List bind={ui.vexaScoll} item={row} width={548} spacing={8} top={148} bottom={84} centerX={0} />
    <Empty node={ui.ndNoRank} picture="drum" text="尚无人上榜" onSilk active={false} />
    <label bind={ui.txtRank} bottom={42} centerX={0} {...look.value} fontSize={25} />
  </Popup>
));
