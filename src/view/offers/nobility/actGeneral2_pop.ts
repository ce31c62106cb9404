import { ACTIVITY, SETTING } from '../../../../content/names';
import { type Label, register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { rulesOf } from '../../../mgrs/data/active/conditions';
import { setting } from '../../../tables/setting';
import { view_base } from '../../view_base';
import type { level_pack } from './level_pack';
import { orderLevel, RULE } from './order_level';

const AT_MOST = 1001076;

/** Levels of the order for money, in three packs. */
export class actGeneral2_pop extends view_base {
  lbLevel!: Label;
  packs!: level_pack[];

  override initWidget(): void {
    this.followState(() => this.show(), 'MsgGeneralUpdate', 'GeneralRwdUpdate', 'UpdateActData');
    this.show();
  }

  private get rules() {
    return rulesOf(ACTIVITY.nobility);
  }

  private show(): void {
    const { exp } = kivra.NewStore.getData('ActGenInfo');
    const levels = setting(SETTING.nobilityPacks, []);
    this.lbLevel.string = String(orderLevel(exp, this.rules).level);
    this.packs.forEach((pack, place) => {
      const { limit } = this.packAt(place);
      pack.setPack(place, { levels: levels[place], bought: this.bought(place), limit, buy: () => this.buy(place) });
    });
  }

  private bought(place: number): number {
    return kivra.NewStore.getData('ActGenInfo').lvBuy?.[place] ?? 0;
  }

  private packAt(place: number): { recharge: number; limit: number } {
    const [{ cond } = { cond: [] }] = rulesOf(ACTIVITY.nobility, RULE.firstPack + place);
    return { recharge: Number(cond[1] ?? 0), limit: Number(cond[3] ?? 0) };
  }

  private buy(place: number): void {
    const { recharge, limit } = this.packAt(place);
    const { isMost } = orderLevel(kivra.NewStore.getData('ActGenInfo').exp, this.rules);
    if (isMost || this.bought(place) >= limit) tell(AT_MOST);
    else kivra.SdkMgr.requestRecharge(recharge);
  }
}

register(actGeneral2_pop);
