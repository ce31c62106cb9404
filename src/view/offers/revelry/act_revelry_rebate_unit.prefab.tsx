/*
 * Sets a banner with the time above a panel with the gold spent and the list of rewards. The rows
 * are those of recharge_one_unit, so act_revelry_rebate_unit has to give each one the fields that
 * component reads.
 */
import { prefab, set } from '../../../engine';
import { List } from '../../../kit/list';
import { Banner } from '../../../kit/offers/banner';
import { Panel } from '../../../kit/panel';
import { look } from '../../../kit/text';
import row from '../payments/recharge_one_unit.prefab';
import { act_revelry_rebate_unit } from './act_revelry_rebate_unit';
import { RevelryPage } from './revelry_page';

export default prefab(act_revelry_rebate_unit, ui => (
  <RevelryPage>
    {set(ui.winFull, true)}
    <Banner theme="gold" title="消费返利" time={ui.time} width={684} height={166} top={22} centerX={0} />
    <Panel top={204} bottom={16} centerX={0}>
      <label bind={ui.lbSpent} left={30} top={20} {...look.name} />
      <List bind={ui.svRewards} item={row} spacing={10} width={664} top={66} bottom={14} centerX={0} />
    </Panel>
  </RevelryPage>
));
