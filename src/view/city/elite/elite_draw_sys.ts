import { ITEM, VIEW } from '../../../../content/names';
import { type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import type { cost_line } from '../../../kit/things/cost_line';
import { view_base } from '../../view_base';
import type { camp_leaf } from './camp_leaf';
import { CAMPS } from './camps';

const TEXT = { points: 1002299, chooseFirst: 1002303, noOrder: 1002304 };

const owned = (id: number) => kivra.DataMgr.getDataInst('Bag').getItemCount(id);

/** Recruits heroes of a camp that the player chooses. */
export class elite_draw_sys extends view_base {
  leaves!: camp_leaf[];
  txtItemCount!: Label;
  cost!: cost_line;
  private chosen: number | undefined;

  override initWidget(): void {
    this.followBag(() => this.updateItem());
    this.addStateLister(({ list = [] }) => kivra.ViewMgr.showRewardGet(list), 'MsgEliteDrawCardRsp');
    for (const [place, leaf] of this.leaves.entries()) {
      leaf.hero.setThing(CAMPS[place].hero);
      leaf.tapped = () => this.choose(place);
      leaf.askedFor = () => this.showRates(place);
    }
    this.cost.setCosts([{ id: ITEM.eliteOrder, count: 1 }]);
    this.updateItem();
  }

  private updateItem(): void {
    this.txtItemCount.string = i18n(TEXT.points, owned(ITEM.elitePoint));
    for (const [place, leaf] of this.leaves.entries()) leaf.txtCount.string = `:${owned(CAMPS[place].token)}`;
  }

  /** By its place among the camps. */
  private choose(camp: number): void {
    this.chosen = camp;
    for (const [place, leaf] of this.leaves.entries()) leaf.setChosen(place === camp);
  }

  private showRates(camp: number): void {
    this.choose(camp);
    openDesignatedUI(VIEW.eliteChances, { campId: camp + 1 });
  }

  didClickDraw(): void {
    const refusal = this.chosen === undefined ? TEXT.chooseFirst : owned(ITEM.eliteOrder) ? undefined : TEXT.noOrder;
    if (refusal) tell(refusal);
    else {
      const { drawId: id } = CAMPS[this.chosen!];
      kivra.Net.request(Proto_MAP.Activity.MsgEliteDrawCardReq, { id });
    }
  }

  didClickExChange(): void {
    openDesignatedUI(VIEW.eliteExchange);
  }

  didClickChange(): void {
    openDesignatedUI(VIEW.eliteSwap);
  }
}

register(elite_draw_sys);
