/*
 * Shows the reward for sharing and the one button that fits the state of the task. That state is
 * read once, in initWidget; both click handlers close the view after their call, so the buttons
 * are not refreshed here.
 */
import { type Node, register } from '../../../engine';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { item_row } from '../../../kit/things/item_row';
import { view_base } from '../../view_base';

const TASK = 600001;
const REWARD = 1181;

/** Offers a reward for telling others of the game. */
export class common_share_sys extends view_base {
  rewards!: item_row;
  ndBtnShare!: Node;
  ndBtnGet!: Node;
  ndBtnHaveGet!: Node;

  override initWidget(): void {
    const role = kivra.DataMgr.getDataInst('Role');
    const isEarned = role.isCanGetAwardTask(TASK);
    // A reward that can still be collected takes precedence over a finished task, so the two flags
    // are never true together.
    const isTaken = !isEarned && role.isTaskFinish(TASK);
    this.rewards.setItems(getRewardItemData(REWARD));
    this.ndBtnGet.active = isEarned;
    this.ndBtnHaveGet.active = isTaken;
    this.ndBtnShare.active = !isEarned && !isTaken;
  }

  onBtnShareClick(): void {
    kivra.SdkMgr.requestShareMenu();
    this.close();
  }

  onBtnAwardClick(): void {
    kivra.Net.request(Proto_MAP.Task.MsgFinishTaskReq, { id: TASK });
    this.close();
  }
}

register(common_share_sys);
