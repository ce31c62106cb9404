/*
 * Fills the popup of level packs from the store, the settings and the activity rules, and starts
 * the payment for a pack. Every change of state runs show() again, which hands each pack its
 * numbers and a callback; the purchase itself changes nothing here.
 */
import { ACTIVITY, SETTING } from '../../../../content/names';
import { nobility } from '../../../../content/rules/activities/nobility';
import { type Label, register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { ruleOf } from '../../../mgrs/data/active/rules';
import { setting } from '../../../tables/setting';
import { view_base } from '../../view_base';
import type { level_pack } from './level_pack';
import { orderLevel } from './order_level';

const AT_MOST = 1001076;

/**
 * The place in ui.packs is also the index into nobility.packs, so both have to keep the same
 * order.
 */
const packAt = (place: number) => ruleOf(ACTIVITY.nobility, nobility.packs[place]);

/** Levels of the order for money, in three packs. */
export class actGeneral2_pop extends view_base {
  lbLevel!: Label;
  packs!: level_pack[];

  override initWidget(): void {
    this.followState(() => this.show(), 'MsgGeneralUpdate', 'GeneralRwdUpdate', 'UpdateActData');
    this.show();
  }

  private show(): void {
    const { exp } = kivra.NewStore.getData('ActGenInfo');
    const levels = setting(SETTING.nobilityPacks, []);
    this.lbLevel.string = String(orderLevel(exp).level);
    this.packs.forEach((pack, place) => {
      const { limit = 0 } = packAt(place);
      pack.setPack(place, { levels: levels[place], bought: this.bought(place), limit, buy: () => this.buy(place) });
    });
  }

  private bought(place: number): number {
    // Without a count in the store the pack passes as never bought.
    return kivra.NewStore.getData('ActGenInfo').lvBuy?.[place] ?? 0;
  }

  private buy(place: number): void {
    const { recharge = 0, limit = 0 } = packAt(place);
    // Experience and purchases are read again at the click, so the limits hold for the present
    // state and not for the last drawing. A rule without a limit counts as 0 and therefore
    // refuses.
    const { isMost } = orderLevel(kivra.NewStore.getData('ActGenInfo').exp);
    if (isMost || this.bought(place) >= limit) tell(AT_MOST);
    else kivra.SdkMgr.requestRecharge(recharge);
  }
}

register(actGeneral2_pop);
