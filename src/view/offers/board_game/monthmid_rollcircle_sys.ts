import type { Activity } from '../../../../content/made/messages';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, register } from '../../../engine';
import { WAITING } from '../../../global/rewards';
import { dataOf } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { sortDatasStatus } from '../../../helpers/things/sorting';
import type { CellItem } from '../../../kit/things/item_cell';
import { view_base } from '../../view_base';
import type { monthmid_rollcircle_unit } from './monthmid_rollcircle_unit';

const DONE = 1002742;

/** Rewards for laps around the board; the player chooses one of several for each. */
export class monthmid_rollcircle_sys extends view_base {
  lbDone!: Label;
  svLaps!: ScrollView<monthmid_rollcircle_unit>;
  /** What can be chosen, by the laps that it takes. */
  private reward: Record<string, readonly CellItem[]> = {};

  override initData({ reward }: { reward: Record<string, readonly CellItem[]> }): void {
    this.reward = reward;
  }

  override initWidget(): void {
    this.addStateLister(({ rewardList = [] }: Activity.MsgUpdataFujiaRsp) => {
      if (rewardList.length) kivra.ViewMgr.showRewardGet(rewardList);
      this.show();
    }, 'MsgUpdataFujiaRsp');
    this.show();
  }

  private show(): void {
    const { circle = 0, totalCircle } = kivra.NewStore.getData('Fujia');
    this.lbDone.string = i18n(DONE, circle);
    const laps = Object.keys(this.reward).map(Number);
    const rows = laps
      .sort((one, other) => one - other)
      .map((cond, place) => {
        const { status = WAITING } = dataOf(totalCircle, 'cond', cond) ?? {};
        return { key: place + 1, cond, status, options: this.reward[cond] };
      });
    sortDatasStatus(rows);
    this.svLaps.showItem(rows);
  }
}

register(monthmid_rollcircle_sys);
