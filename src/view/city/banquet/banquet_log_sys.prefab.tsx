/*
 * Popup with two tabs over one list of past banquets, and a picture for when a tab has no entries.
 */
import { prefab } from '../../../engine';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { Filter } from '../../../kit/tabs';
import { banquet_log_sys } from './banquet_log_sys';
import entry from './banquet_log_unit.prefab';

/**
 * The order of the tabs is fixed by `showTab`, which compares the tab's number with an entry's
 * `status`. The picture starts inactive, so it doesn't claim an empty log before the answer is
 * there.
 */
export default prefab(banquet_log_sys, ui => (
  <Popup view={ui} title="宴会记录" height={970} hills>
    <Filter bind={ui.tabs} tabs={['我的宴会', '赴宴记录']} choose={ui.showTab} width={540} left={40} top={54} />
    <List bind={ui.vwLogList} item={entry} spacing={14} width={548} top={142} bottom={30} centerX={0} />
    <Empty node={ui.ndEmpty} picture="table" text="尚无宴会" onSilk size={0.8} y={-10} active={false} />
  </Popup>
));
