/*
 * Fills the page of guards from two sources that change apart: the counters give the fights in the
 * bar, and the stored guard data gives the wins and the rows. Each source has its own listener and
 * its own method, so a bought fight does not rebuild the list.
 */
import { COUNTER } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, register } from '../../../engine';
import { getOneTypeCount } from '../../../helpers/things/counts';
import { view_base } from '../../view_base';
import { guards } from './guards';
import type { legion_protect_unit } from './legion_protect_unit';

/** Those who guard treasures from the legion. */
export class legion_protect_sys extends view_base {
  lbFights!: Label;
  lbWins!: Label;
  svGuards!: ScrollView<legion_protect_unit>;

  override initWidget(): void {
    this.addStateLister(() => this.showGuards(), 'MsgProtectCacheRsp');
    this.followState(() => this.showFights(), 'MsgCountUpdate', 'MsgAllCountRsp');
    this.showFights();
    this.showGuards();
  }

  private showFights(): void {
    const { today = 0, todayall = 0 } = getOneTypeCount(COUNTER.guards) ?? {};
    // Reads 2/5 for a today of 2 and a todayall of 5, and 0/0 while the counter is missing.
    this.lbFights.string = `${today}/${todayall}`;
  }

  private showGuards(): void {
    this.lbWins.string = String(kivra.NewStore.getData('protectInfo').proWin ?? 0);
    this.svGuards.showItem(guards());
  }

  didClickMore(): void {
    kivra.ViewMgr.showBuyCount({ id: COUNTER.guards });
  }
}

register(legion_protect_sys);
