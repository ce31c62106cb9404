import type { FightParty } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type RichText, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { setLevelColor } from '../../../helpers/texts/colors';
import { setRoleRichtext } from '../../../helpers/texts/markup';
import { showRank } from '../../../kit/people/medal';
import { look } from '../../../kit/text';

/** A place in the second stage, or in a group of the final. */
export type Placed = Pick<FightParty.GroupScore, 'roleId' | 'name'> &
  Partial<Pick<FightParty.GroupScore, 'winCount' | 'falseCount'>> & { lv?: number; group?: number };

const RECORD = 1001561;
/** Names of the first places in the final, then by group those of the best eight and of the others. */
const FIRST = [1001555, 1001556, 1001557, 1001558];
const REST = [
  [1001559, 1001560],
  [1001572, 1001573],
  [1001574, 1001575],
];
const BEST = 8;
const COLORS = ['#FE9922', '#EF6CFF', '#45DAFF', '#3BFF4F'];

export class city_duel9_unit extends BaseComponent {
  spMedal!: Sprite;
  txtNum!: Label;
  rtName!: RichText;
  txtDetail!: Label;

  initData(index: number, { roleId, name, lv = 0, group, winCount = 0, falseCount = 0 }: Placed): void {
    const { spMedal, txtNum, rtName, txtDetail } = this;
    const color = COLORS[index] ?? look.scene.color;
    for (const { node } of [txtNum, rtName, txtDetail]) node.color = color;
    showRank(group ? 0 : index + 1, spMedal, txtNum, group ? nameOf(index, group) : undefined);
    setRoleRichtext(roleId, rtName, name, '', true);
    if (group) setLevelColor(lv, txtDetail);
    else txtDetail.string = i18n(RECORD, winCount, falseCount);
  }
}

const nameOf = (index: number, group: number) => i18n(FIRST[index] ?? REST[group - 1][index < BEST ? 0 : 1]);

register(city_duel9_unit);
