import type { Activity } from '../../../../content/made/messages';
import type { RowPrefab } from '../../../core/list/scroll_view_item';
import { type Label, type Node, register } from '../../../engine';
import { stepsReached } from '../../../kit/offers/milestone_track';
import type { progress_bar } from '../../../kit/progress_bar';
import type { RuleRow } from '../../../mgrs/data/active/rules';
import { view_base } from '../../view_base';
import { prizeIn } from '../draws/draw_view';
import type { act_revelry_draw_award_unit } from './act_revelry_draw_award_unit';

interface OpenData {
  cur: number;
  max: number;
  info: Partial<Activity.MsgDrawHeroInfoRsp>;
  cfgs: readonly RuleRow<{ goal: number }>[];
}

/** Rewards for so many heroes along a bar. */
export class act_revelry_draw_award_pop extends view_base {
  lbLeft!: Label;
  bar!: progress_bar;
  ndCells!: Node;
  pfbCell!: RowPrefab<act_revelry_draw_award_unit>;
  private openData!: OpenData;

  override initData(data: OpenData): void {
    this.openData = data;
  }

  override initWidget(): void {
    const { cur, max, info, cfgs } = this.openData;
    this.lbLeft.string = String(Math.max(max - cur, 0));
    const steps = cfgs.map(({ goal }) => goal);
    this.bar.setProgress(stepsReached(steps, cur) / steps.length);
    const { width } = this.ndCells;
    for (const [place, cfg] of cfgs.entries()) {
      const node = this.pfbCell.instantiate();
      node.x = ((place + 1) * width) / cfgs.length - width / 2;
      this.ndCells.addChild(node);
      const count = steps[place];
      const status = info.rwdStatus?.[place]?.status ?? 0;
      node.getComponent(this.pfbCell.script)?.initData(place, {
        item: prizeIn(cfg),
        count,
        status,
        isReached: cur >= count,
      });
    }
  }
}

register(act_revelry_draw_award_pop);
