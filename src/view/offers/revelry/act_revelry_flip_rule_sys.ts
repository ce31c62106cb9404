import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import type { Rewarding } from '../../../mgrs/data/active/rules';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { act_revelry_flip_rule_unit } from './act_revelry_flip_rule_unit';

interface Stages {
  curIdx: number;
  /** All cards of this stage are turned. */
  curGet: boolean;
  /** The rules with what each stage brings. */
  actData: readonly Rewarding[];
}

/** What each stage of the card game brings once it is done. */
export class act_revelry_flip_rule_sys extends view_base {
  svStages!: ScrollView<act_revelry_flip_rule_unit>;
  private stages!: Stages;

  override initData(stages: Stages): void {
    this.stages = stages;
  }

  override initWidget(): void {
    const { curIdx, curGet, actData } = this.stages;
    this.svStages.showItem(
      Object.entries(Config('classic') ?? {}).map(([key, { pic }], place) => ({
        pic,
        isCurrent: Number(key) === curIdx,
        isDone: Number(key) < curIdx || (Number(key) === curIdx && curGet),
        awards: actData[place]?.reward ?? [],
      })),
    );
  }
}

register(act_revelry_flip_rule_sys);
