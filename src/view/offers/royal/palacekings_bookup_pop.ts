/*
 * Compares a treasure's present skill with the next and asks the server to raise it. A click only
 * sends the request; the level shown changes when MsgAtlasDataRsp brings the new entry, and at the
 * top level the popup then closes itself.
 */
import type { OfficialRank } from '../../../../content/made/messages';
import type { RoyaltyshowRow } from '../../../../content/tables/offers/welfare.rows';
import { type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { canAfford } from '../../../helpers/things/prices';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import type { cost_line } from '../../../kit/things/cost_line';
import { view_base } from '../../view_base';
import { entryOf, LEVELS, levelOf, skillAt } from './treasures';

const NONE = 1001693;

/** Raises a royal treasure. */
export class palacekings_bookup_pop extends view_base {
  lbName!: Label;
  lbNow!: Label;
  lbNext!: Label;
  costs!: cost_line;
  private item!: OfficialRank.Atlas;
  private cfg!: RoyaltyshowRow;

  /**
   * The row is handed over with the entry and stays the same, since raising changes the level but
   * not the treasure.
   */
  override initData({ item, cfg }: { item: OfficialRank.Atlas; cfg: RoyaltyshowRow }): void {
    this.item = item;
    this.cfg = cfg;
    this.show();
  }

  override initWidget(): void {
    this.addStateLister(() => {
      this.item = entryOf(this.item.type) ?? this.item;
      // There is no next level to show at LEVELS, so the popup closes instead of drawing again.
      if (this.item.lv >= LEVELS) this.close();
      else this.show();
    }, 'MsgAtlasDataRsp');
  }

  /**
   * Worked out from the present entry each time, so after a raise both the display and the check
   * use the new level's cost.
   */
  private get price() {
    return getItemDataAtStr(levelOf(this.item).lvcost, false);
  }

  private show(): void {
    const { lv = 0 } = this.item;
    this.lbName.string = this.cfg.name ?? '';
    // Level 0 has no skill yet and shows the text of NONE; level 1 shows skill 1 here and skill 2
    // as the next.
    this.lbNow.string = lv ? skillAt(this.cfg, lv) : i18n(NONE);
    this.lbNext.string = lv < LEVELS ? skillAt(this.cfg, lv + 1) : i18n(NONE);
    this.costs.setCosts(this.price);
  }

  didClickRaise(): void {
    // Without the means no request goes out, and the popup stays open.
    if (canAfford(this.price)) {
      kivra.Net.request(Proto_MAP.OfficialRank.MsgKSAtlasUpLvReq, { id: this.item.type });
    }
  }
}

register(palacekings_bookup_pop);
