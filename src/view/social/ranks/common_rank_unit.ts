import type { Common } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { reqRoleInfo } from '../../../helpers/texts/markup';
import type { rank_row } from '../../../kit/people/rank_row';

const NONE = 1001693;
/** The first stands above the list. */
const FIRST = 2;

/** A place in a ranking, from the second on. */
export class common_rank_unit extends BaseComponent {
  row!: rank_row;
  private roleId = 0;

  initData(index: number, { entry, value }: { entry: Common.RankEntry; value: string }): void {
    const { roleId, name, head, aname } = entry;
    this.roleId = roleId;
    this.row.setEntry({ rank: index + FIRST, name, head, facts: [aname || i18n(NONE), value] });
  }

  didClickDetail(): void {
    reqRoleInfo(this.roleId);
  }
}

register(common_rank_unit);
