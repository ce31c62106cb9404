import type { Common } from '../../../../content/made/messages';
import { type Node, register } from '../../../engine';
import { canAfford } from '../../../helpers/things/prices';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import type { cost_line } from '../../../kit/things/cost_line';
import { rowWith } from '../../../tables/row_with';
import { view_base } from '../../view_base';
import type { corp_detail_unit } from './corp_detail_unit';

interface Cost {
  id: number;
  count: number;
}

/** A placed troop gets another star, for goods and for troops of its kind. */
export class corp_promotion_sys extends view_base {
  now!: corp_detail_unit;
  next!: corp_detail_unit;
  costs!: cost_line;
  /** All that is gone after the last star. */
  ndRaise!: Node;
  ndTop!: Node;
  private troop: Common.Item | undefined;
  private prices: Cost[] = [];

  override initData(troop: Common.Item): void {
    this.troop = troop;
  }

  override initWidget(): void {
    this.addStateLister(({ list = [] }) => {
      this.troop = list.find(({ uid }) => uid === this.troop?.uid) ?? this.troop;
      this.show();
    }, 'MsgCorpsBagUpdate');
    this.show();
  }

  private show(): void {
    if (!this.troop) return;
    const { id, lv } = this.troop;
    const now = rowWith('soldier', { itemid: id, level: lv });
    const next = now?.nextlv ? rowWith('soldier', { itemid: id, level: lv + 1 }) : undefined;
    this.now.setData(now);
    this.next.setData(next);
    this.ndRaise.active = !!next;
    this.ndTop.active = !next;
    this.prices = next ? [...getItemDataAtStr(now?.cost, false), ...fodder(now?.samename)] : [];
    this.costs.setCosts(this.prices);
  }

  didClickItemUp(): void {
    const uid = this.troop?.uid;
    if (uid && canAfford(this.prices)) kivra.Net.request(Proto_MAP.Corps.MsgBingZhongUpLvReq, { uid });
  }
}

/** Each kind of troops once, with how many of it are used up. */
function fodder(kinds: readonly number[] = []): Cost[] {
  const ids = [...new Set(kinds)].sort((one, other) => one - other);
  return ids.map(id => ({ id, count: kinds.filter(kind => kind === id).length }));
}

register(corp_promotion_sys);
