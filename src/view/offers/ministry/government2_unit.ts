import type { Common } from '../../../../content/made/messages';
import type { OfficialrankRow } from '../../../../content/tables/offers/welfare.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { REWARD_STATES, type reward_row } from '../../../kit/offers/reward_row';
import type { progress_bar } from '../../../kit/progress_bar';

export interface Rank {
  item: OfficialrankRow;
  awdStatus?: Common.IdStatus;
  /** What the player has paid in all. */
  recharge: number;
}

const TEXT = { needed: 1002661, effect: 1002677 };
const HUNDREDTHS = 100;

/** The one that gives hours, and no percentage. */
const HOURS = 2;

function bonusOf({ id, attrshow = 0, des = 0 }: OfficialrankRow): string {
  const value = attrshow / HUNDREDTHS;
  return i18n(des, id === HOURS ? value : `${value}%`);
}

/** An official rank: what it brings, and how much is missing. */
export class government2_unit extends BaseComponent {
  spStair!: Sprite;
  spSeal!: Sprite;
  row!: reward_row;
  lbBonus!: Label;
  bar!: progress_bar;
  private rank!: OfficialrankRow;

  initData(_index: number, { item, awdStatus, recharge }: Rank): void {
    this.rank = item;
    const { price = 0, name = '', pic = '', reward } = item;
    const state = REWARD_STATES[awdStatus?.status ?? 0];
    this.spStair.spriteFrame = frameByName(state === 'waiting' ? 'rank-stair-off' : 'rank-stair');
    this.spSeal.spriteFrame = frameByName(pic);
    const note = i18n(TEXT.needed, Math.max(0, price - recharge));
    this.row.setReward({ title: name, items: getItemDataAtStr(reward), state, note });
    this.lbBonus.string = bonusOf(item);
    this.bar.setCount(recharge, price);
  }

  didClickClaim(): void {
    kivra.Net.request(Proto_MAP.OfficialRank.MsgGetOfficialRankReq, { id: this.rank.id });
  }

  didClickDetail(): void {
    const { pic = '', name = '', itemdes = 0 } = this.rank;
    kivra.ViewMgr.showWith('palacekings_detail_pop', view => {
      view.setData({ pic, name, des: i18n(itemdes), condtion: bonusOf(this.rank), effect: i18n(TEXT.effect) });
      view.setSpItemScale();
    });
  }
}

register(government2_unit);
