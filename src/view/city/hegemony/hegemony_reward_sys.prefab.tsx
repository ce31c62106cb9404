/*
 * Lays out the reward popup from top to bottom: when prizes are given, the leaders in a well of
 * fixed height, the scrolling prizes by place and the player's own prize.
 */
import { prefab } from '../../../engine';
import { Few, List } from '../../../kit/list';
import { OwnPrize } from '../../../kit/people/prizes';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import leader from './hegemony_rank2_unit.prefab';
import { hegemony_reward_sys } from './hegemony_reward_sys';
import row from './hegemony_reward_unit.prefab';

/**
 * The list is held by its top and bottom distances and not by a height, so it follows the popup's
 * height; the well above it ends at 98 + 140 = 238, ten short of the list.
 */
export default prefab(hegemony_reward_sys, ui => (
  <Popup view={ui} title="争霸奖励" height={1130}>
    <label top={58} {...look.note} string="每晚22点按名次发放" />
    <node frame="panel-well" width={548} height={140} top={98} centerX={0}>
      <Few bind={ui.leaders} item={leader} width={548} />
    </node>
    <List bind={ui.vexaScoll} item={row} width={548} spacing={8} top={248} bottom={160} centerX={0} />
    <OwnPrize rank={ui.txtRank} rewards={ui.rewards} />
  </Popup>
));
