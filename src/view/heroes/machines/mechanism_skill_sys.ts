/*
 * Lists the star rows of one war machine in a popup. The id arrives through initData and is used
 * in initWidget to pick the rows, so initData has to run first.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { mechanism_skill_unit } from './mechanism_skill_unit';

/** What each star of a war machine brings. */
export class mechanism_skill_sys extends view_base {
  svStars!: ScrollView<mechanism_skill_unit>;
  private id = 0;

  override initData({ mecha }: { mecha: number }): void {
    this.id = mecha;
  }

  override initWidget(): void {
    const rows = Object.values(Config('jiguanshustar') ?? {}).filter(({ itemid }) => itemid === this.id);
    // Each row is wrapped as cfgStar, the shape that mechanism_skill_unit takes apart.
    this.svStars.showItem(rows.map(cfgStar => ({ cfgStar })));
  }
}

register(mechanism_skill_sys);
