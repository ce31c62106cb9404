/*
 * Runs the page of the seven lamps, with the rates from the settings and the statuses from the
 * store. A change of state goes through `show`, which draws all lamps anew and then chooses the
 * next one; a click on a lamp only goes through `choose`. Lighting a lamp is a purchase, and its
 * rewards are shown when a message with the lamps' number tells of them.
 */
import { ACTIVITY, SETTING } from '../../../../content/names';
import { sevenLamps } from '../../../../content/rules/activities/seven_lamps';
import { type Label, type RichText, register } from '../../../engine';
import { READY, TAKEN, WAITING } from '../../../global/rewards';
import { i18n } from '../../../helpers/i18n';
import { getPriceAtPayId } from '../../../helpers/things/prices';
import { isEndAct } from '../../../helpers/ways/gates';
import type { price_button } from '../../../kit/offers/price_button';
import type { item_row } from '../../../kit/things/item_row';
import { rulesOf } from '../../../mgrs/data/active/rules';
import { setting } from '../../../tables/setting';
import { view_base } from '../../view_base';
import type { monthend_light_unit } from './monthend_light_unit';

const { sevenLamps: actId } = ACTIVITY;
/** The `recharge` row that lights a lamp, and whose rewards the server tells by this number. */
const [OIL, FROM_LAMPS] = [285, -4];
const TEXTS = { rules: 1002589, rewards: 1002592, later: 1002631, tomorrow: 1002632 };

/** Seven lamps, lit one after the other: each gives back a part of what was paid. */
export class monthend_light_sys extends view_base {
  rtSum!: RichText;
  lamps!: monthend_light_unit[];
  lbRewards!: Label;
  rewards!: item_row;
  price!: price_button;
  lbWhy!: Label;
  private chosen = 0;

  override initWidget(): void {
    // Rates of 10, 20 and 30 would read 60%.
    this.rtSum.string = `${this.rates.reduce((sum, rate) => sum + rate, 0)}%`;
    this.price.setMoney(getPriceAtPayId(OIL));
    this.followState(() => this.show(), 'MsgSevenLampInfoRsp', 'UpdateActData');
    this.addStateLister(({ type, list = [] }) => {
      // The same message can carry another type, for which no window is opened here.
      if (type === FROM_LAMPS) kivra.ViewMgr.showRewardGet(list);
    }, 'MsgRewardUpdate');
    this.show();
    kivra.Net.request(Proto_MAP.Activity.MsgSevenLampInfoReq);
  }

  private get rates(): number[] {
    // As texts the rates would be joined by the `+` of the sum, not added.
    return setting(SETTING.lampRates, []).map(Number);
  }

  private get states(): readonly number[] {
    return kivra.NewStore.getData('SevenLamp').awdStatus ?? [];
  }

  /** The one that is lit next, else the last. */
  private get next(): number {
    // Statuses 2, 2, 1, 0 give place 2. If all are taken the last place is used, and an empty list
    // gives -1.
    const lamp = this.states.findIndex(status => status !== TAKEN);
    return lamp < 0 ? this.states.length - 1 : lamp;
  }

  private show(): void {
    const { rates, states } = this;
    this.lamps.forEach((lamp, place) => {
      // Lamps beyond the known statuses stay hidden, so none shows while the store has no
      // statuses.
      lamp.node.active = place < states.length;
      lamp.setData({ pos: place + 1, status: states[place] ?? WAITING, rate: rates[place] });
    });
    // Turns the -1 of an empty list into 0. Each new state also replaces the player's own choice
    // by the next lamp.
    this.choose(Math.max(0, this.next));
  }

  didClickLamp(_event: unknown, place: unknown): void {
    this.choose(Number(place));
  }

  private choose(place: number): void {
    // Kept for `didClickLight`, which has to know which lamp is meant.
    this.chosen = place;
    const status = this.states[place];
    this.lamps.forEach((lamp, each) => {
      lamp.setChosen(each === place);
    });
    this.lbRewards.string = i18n(TEXTS.rewards, place + 1);
    this.rewards.setItems(rulesOf(actId, sevenLamps.lamp)[place]?.reward ?? []);
    this.price.node.active = status === READY;
    // Of the waiting lamps, the next in turn gets one text and those after it another; a ready or
    // lit lamp gets none.
    this.lbWhy.string = status === WAITING ? i18n(place === this.next ? TEXTS.tomorrow : TEXTS.later) : '';
  }

  didClickLight(): void {
    // Status and end are read at the click itself, as either may have changed since the button was
    // shown.
    if (this.states[this.chosen] === READY && !isEndAct(actId)) kivra.SdkMgr.requestRecharge(OIL);
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(i18n(TEXTS.rules));
  }
}

register(monthend_light_sys);
