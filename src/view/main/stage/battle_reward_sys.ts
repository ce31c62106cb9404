import type { MainpassrwdRow } from '../../../../content/tables/main/stage.rows';
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { lastStage } from '../../../helpers/ways/stages';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { battle_reward_unit } from './battle_reward_unit';

export interface Milestone {
  cfgData: MainpassrwdRow;
  /** The stage has been won, and the reward waits. */
  canGet: boolean;
  /** The reward has been taken. */
  isPass: boolean;
}

/** Rewards for stages of the campaign: first those that wait, last those that were taken. */
export class battle_reward_sys extends view_base {
  vwReward!: ScrollView<battle_reward_unit>;

  override initWidget(): void {
    this.addStateLister(() => this.showMilestones(), 'MsgPassRwdUpdate');
    this.showMilestones();
  }

  private showMilestones(): void {
    const passLv = lastStage();
    const { list: claimed = [] } = kivra.NewStore.getData('PassReward');
    const milestones = Object.values(Config('mainpassrwd') ?? {}).map((cfgData): Milestone => {
      const isPass = claimed.includes(cfgData.id);
      return { cfgData, isPass, canGet: !isPass && passLv >= (cfgData.condition ?? 0) };
    });
    this.vwReward.showItem(milestones.sort((a, b) => rankOf(a) - rankOf(b) || a.cfgData.id - b.cfgData.id));
  }
}

const rankOf = ({ isPass, canGet }: Milestone) => (isPass ? 2 : canGet ? 0 : 1);

register(battle_reward_sys);
