/*
 * Fills the row of one achievement. The entry brings the id, two flags and the claim, while title,
 * text and reward come from the tables. One derived `state` drives the row, the note and the
 * medal, so these cannot disagree.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { getLvName } from '../../../helpers/texts/colors';
import { formatString } from '../../../helpers/texts/text';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { reward_row } from '../../../kit/offers/reward_row';
import { Config } from '../../../tables/config';

/** Row of `taskdesc` that asks for a level of the lead. */
const LEVEL = 1;
/** What the medal shows, by kinds of tasks. */
const ICONS: Record<number, string> = { 1: 'ico-star', 2: 'ico-battle', 3: 'ico-hero', 5: 'ico-hero' };

interface Feat {
  /** Of the task. */
  id: number | string;
  finished: boolean;
  canGet: boolean;
  click(): void;
}

/** An achievement. */
export class welfare_feat_unit extends BaseComponent {
  row!: reward_row;
  spMedal!: Sprite;
  spIcon!: Sprite;
  lbTask!: Label;
  ndNotYet!: Node;
  private entry: Feat | undefined;

  initData(_index: number, entry: Feat): void {
    this.entry = entry;
    const { taskname = '', desc = 0, param = [], rewardDefs = '' } = Config('task')?.[entry.id] ?? {};
    // `finished` outranks `canGet`: an entry with both set counts as claimed.
    const state = entry.finished ? 'got' : entry.canGet ? 'ready' : 'waiting';
    // Takes the part after the first colon as a number, so '1:205' gives 205. Without a colon, or
    // without a row for the task, it is `NaN`.
    const items = getRewardItemData(Number(rewardDefs.split(':')[1]));
    this.row.setReward({ title: taskname, items, state });
    this.ndNotYet.active = state === 'waiting';
    // A level is turned into its name before it enters the text; other kinds use their parameters
    // as they stand.
    this.lbTask.string = formatString(
      Config('taskdesc')?.[desc]?.txt,
      desc === LEVEL ? param.map(level => getLvName(Number(level))) : param,
    );
    this.spMedal.spriteFrame = frameByName(state === 'waiting' ? 'medal-feat' : 'medal-feat-on');
    // A kind without an icon of its own, such as 4, gets the star of kind 1.
    this.spIcon.spriteFrame = frameByName(ICONS[desc] ?? ICONS[1]);
  }

  didClickGo(): void {
    kivra.TaskMgr.goFinishTaskById(this.entry?.id ?? 0);
    kivra.ViewMgr.closeUI('welfare_base_sys');
  }

  didClick(): void {
    this.entry?.click();
  }
}

register(welfare_feat_unit);
