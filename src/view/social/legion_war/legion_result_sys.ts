/*
 * Shows how the last war ended, from the ranking kept in the store. On opening it draws what is
 * there already, then asks the server and draws again with the answer. `show` fills everything
 * from scratch each time, so it can run with no data, old data or new data.
 */
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { lang } from '../../../tables/lang_cn';
import { view_base } from '../../view_base';
import type { legion_crest } from '../legions/legion_crest';
import { idOfLegion, ownEntry, pointsText } from './standings';

const TEXT = { hint: 1001221, kills: 1001567, own: 1001568 };

/** How a war between legions has ended. */
export class legion_result_sys extends view_base {
  /** Flags with their poles, the first one first. */
  flags!: Node[];
  /**
   * Runs parallel to `flags`, `lbLegions` and `lbPoints`: one index is one step of the podium.
   */
  crests!: legion_crest[];
  lbLegions!: Label[];
  lbPoints!: Label[];
  lbBest!: Label;
  lbBestKills!: Label;
  lbBestPoints!: Label;
  lbOwn!: Label;
  lbOwnPoints!: Label;
  lbHint!: Label;

  override initWidget(): void {
    this.lbHint.string = i18n(TEXT.hint);
    // Listening starts before the request is sent, so the answer cannot be missed.
    this.followState(() => this.show(), 'MsgLastRankRsp');
    this.show();
    kivra.Net.request(Proto_MAP.AllianceWar.MsgLastRankReq);
  }

  private show(): void {
    const { aidList = [], roleList = [] } = kivra.NewStore.getData('LastRankList');
    // The loop goes over the steps, not over the legions: legions after the last step are left
    // out, and a step without a legion loses its flag and gets the text for nothing.
    this.crests.forEach((crest, place) => {
      const legion = aidList[place];
      this.flags[place].active = !!legion;
      crest.setLegion(idOfLegion(legion?.aname ?? ''), legion?.aname ?? '');
      this.lbLegions[place].string = legion?.aname ?? lang.NotHave;
      this.lbPoints[place].string = legion ? pointsText(legion.point) : '';
    });
    // Relies on the list being sorted with the best player first.
    const [best] = roleList;
    this.lbBest.string = best?.name ?? lang.NotHave;
    this.lbBestKills.string = best ? i18n(TEXT.kills, best.killCount) : '';
    this.lbBestPoints.string = best ? pointsText(best.point) : '';
    const { place, entry: own } = ownEntry(roleList);
    // A player who took no part has no entry, and then `place` is not used.
    this.lbOwn.string = own ? i18n(TEXT.own, place, own.killCount) : lang.NotHave;
    this.lbOwnPoints.string = own ? pointsText(own.point) : '';
  }

  /** Nobody stays on a field of a war that is over. */
  override onDestroy(): void {
    super.onDestroy();
    if (!kivra.ViewMgr.isResetting) kivra.ViewMgr.closeUI('legion_battlelist_sys');
  }
}

register(legion_result_sys);
