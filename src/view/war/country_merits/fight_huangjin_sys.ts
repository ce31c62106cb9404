import type { CountryFight } from '../../../../content/made/messages';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Node, register } from '../../../engine';
import { dressButton } from '../../../kit/dress';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { fight_hjreward_unit } from './fight_hjreward_unit';

/** What beaten raiders have left behind, to be fetched all at once. */
export class fight_huangjin_sys extends view_base {
  svSpoils!: ScrollView<fight_hjreward_unit>;
  ndGet!: Node;

  override initWidget(): void {
    this.addStateLister((spoils: CountryFight.MsgLookYellowRewardRsp) => this.show(spoils), 'MsgLookYellowRewardRsp');
    kivra.Net.request(Proto_MAP.CountryFight.MsgLookYellowRewardReq);
  }

  /** Whatever raiders may leave is shown, also while there is none. */
  private show({ list = [] }: CountryFight.MsgLookYellowRewardRsp): void {
    const kinds = Object.values(Config('vampire') ?? {}).map(({ itemID = 0 }) => itemID);
    this.svSpoils.showItem(kinds.map(id => ({ id, count: list.find(each => each.id === id)?.count ?? 0 })));
    const isThere = list.some(({ count }) => count);
    dressButton(this.ndGet, isThere ? 'red' : 'off');
  }

  didClickOneGet(): void {
    kivra.Net.request(Proto_MAP.CountryFight.MsgGetYellowRewardReq);
  }
}

register(fight_huangjin_sys);
