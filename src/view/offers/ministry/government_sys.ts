import { ACTIVITY } from '../../../../content/names';
import { royalTreasure } from '../../../../content/rules/activities/royal_treasure';
import type { RoyaltyshowRow } from '../../../../content/tables/offers/welfare.rows';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { TAKEN } from '../../../global/rewards';
import { dataOf } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { ruleOf } from '../../../mgrs/data/active/rules';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { government_unit, RankGroup } from './government_unit';

const EFFECT = 1002641;
const HUNDREDTHS = 100;

/** The ladder of official ranks, below the way to the royal treasures. */
export class government_sys extends view_base {
  svGroups!: ScrollView<government_unit>;
  /** Stands in the welfare hub, or in a window of its own. */
  ndPage!: Node;
  ndWindow!: Node;
  ndRoom!: Node;
  spPrize!: Sprite;
  lbPrize!: Label;
  ndDetail!: Node;
  ndMark!: Node;
  private prize: RoyaltyshowRow | undefined;
  private isDrawn = false;

  /** The hub tells its pages their numbers. */
  override initData({ UINum }: { UINum?: number } = {}): void {
    if (UINum) return;
    this.ndWindow.active = true;
    this.ndRoom.addChild(this.ndPage);
  }

  override initWidget(): void {
    this.followState(() => this.showLadder(), 'MsgOfficialRankInfoRsp', 'MsgUpdateOfficialRank');
    this.addStateLister(({ rwdStatus }) => {
      this.ndMark.active = !!rwdStatus;
    }, 'MsgKSDrawInfoRsp');
    this.addStateLister(() => this.showPrize(), 'UpdateActData');
    this.showLadder();
    this.showPrize();
  }

  // ---- the ladder

  private showLadder(): void {
    const groups = this.groups();
    this.svGroups.showItem(groups, this.isDrawn ? undefined : ownGroup(groups));
    this.isDrawn = true;
  }

  /** The lowest first. */
  private groups(): RankGroup[] {
    const { recharge = 0, awdStatus } = kivra.NewStore.getData('OfficialRank');
    const groups = new Map<number, { describe: string; list: RankGroup['list'][number][] }>();
    for (const item of Object.values(Config('officialrank') ?? {})) {
      const { id, type = 0, describe, extraattr = 0 } = item;
      const group = groups.get(type) ?? { describe: '', list: [] };
      if (describe) group.describe = i18n(describe, `${extraattr / HUNDREDTHS}%`);
      group.list.push({ item, awdStatus: dataOf(awdStatus, 'id', id), recharge });
      groups.set(type, group);
    }
    return [...groups].sort(([one], [other]) => one - other).map(([, group]) => group);
  }

  // ---- the way to the royal treasures

  private showPrize(): void {
    const { id = 0 } = ruleOf(ACTIVITY.royalTreasure, royalTreasure.great);
    this.prize = Config('royaltyshow')?.[id];
    this.ndDetail.active = !!this.prize;
    if (!this.prize) return;
    const { pic, title = '' } = this.prize;
    this.autoSetSprite(this.spPrize, `art/${pic}`);
    this.lbPrize.string = title;
    kivra.Net.request(Proto_MAP.Activity.MsgKingShipInfoReq);
  }

  didClickTreasure(): void {
    kivra.ViewMgr.showUI('palacekings_sys');
  }

  didClickDetail(): void {
    const { pic = '', title = '', name = '', describe = '', skilldes = '' } = this.prize ?? {};
    kivra.ViewMgr.showWith('palacekings_detail_pop', view =>
      view.setData({ pic, name: title, des: describe, condtion: skilldes, effect: i18n(EFFECT, name) }),
    );
  }
}

/** Where something is to be claimed, or else comes next. */
function ownGroup(groups: readonly RankGroup[]): number {
  const own = groups.findIndex(({ list }) => list.some(({ awdStatus }) => awdStatus?.status !== TAKEN));
  return own < 0 ? groups.length - 1 : own;
}

register(government_sys);
