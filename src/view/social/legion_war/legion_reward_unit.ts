/*
 * Shows one reward for points and asks for it on a click. `initData` compares the player's points
 * with the condition, picks the state of the row and keeps the index for the click.
 */
import type { WarpointrwdRow } from '../../../../content/tables/social/legion.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { reward_row } from '../../../kit/offers/reward_row';
import { ENOUGH, look } from '../../../kit/text';

interface PointReward {
  cfgInfo: WarpointrwdRow;
  pointMy: number;
  rwdGet: boolean;
}

const REACHED = 1001214;

/** What so many points in a war bring. */
export class legion_reward_unit extends BaseComponent {
  row!: reward_row;
  lbProgress!: Label;
  ndWaiting!: Node;
  private index = 0;

  initData(index: number, { cfgInfo: { condition = 0, reward }, pointMy, rwdGet }: PointReward): void {
    // Reaching the number exactly is enough. With 60 points a condition of 50 is met and one of 80
    // is not.
    const isReached = pointMy >= condition;
    this.index = index;
    // Claimed is tested before reached, so a reward already taken is not offered again.
    this.row.setReward({
      title: i18n(REACHED, condition),
      items: reward ? getRewardItemData(reward) : [],
      state: rwdGet ? 'got' : isReached ? 'ready' : 'waiting',
    });
    this.ndWaiting.active = !isReached;
    this.lbProgress.string = `${pointMy}/${condition}`;
    this.lbProgress.node.color = isReached ? ENOUGH : look.note.color;
  }

  didClickClaim(): void {
    // Positions go out from 1, so the first row asks for 1. Sorting the list differently would
    // change what a click claims. The row itself stays as it is until `initData` runs again.
    kivra.Net.request(Proto_MAP.AllianceWar.MsgGetWarPointRwdReq, { pos: this.index + 1 });
  }
}

register(legion_reward_unit);
