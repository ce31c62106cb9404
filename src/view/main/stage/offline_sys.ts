import { CURRENCY, SETTING } from '../../../../content/names';
import { WHOLE } from '../../../../content/rules/attributes';
import { OFFICE } from '../../../../content/rules/offices';
import { HOUR, MINUTE } from '../../../../content/rules/time';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { paintingOf } from '../../../helpers/things/figures';
import { getRatioAdd, monthCardBonus } from '../../../helpers/things/items';
import { hasAll } from '../../../helpers/things/prices';
import { getItemDataAtStr, thingText } from '../../../helpers/things/rewards';
import { getTimeToChinese } from '../../../helpers/time';
import { currentStageRow } from '../../../helpers/ways/stages';
import type { item_cell } from '../../../kit/things/item_cell';
import type { price_tag } from '../../../kit/things/price_tag';
import { Config } from '../../../tables/config';
import { lang } from '../../../tables/lang_cn';
import { setting } from '../../../tables/setting';
import { view_base } from '../../view_base';

const POSITIONS = [1, 2, 3, 4, 5, 6];
/** Keep watch where no hero does. */
const GUARDS = ['soldier-spear', 'soldier-guard', 'soldier-bow'];

/** Where the free way stands beside the others. */
export const ASIDE = -186;

const TEXT = { poor: 1001074, most: 1002698 };

/** Ways to claim, as the server counts them. */
const Claim = { plain: 1, double: 2, fivefold: 3 };

/** What the stage has earned while the player was away: once for nothing, or more often for gold. */
export class offline_sys extends view_base {
  /** Time away that nobody has been paid for, from earlier and from now. */
  txtLastTime!: Label;
  txtNowOffTime!: Label;
  txtReward1!: Label;
  txtReward2!: Label;
  txtMaxOffline!: Label;
  /** What the stage yields: merit and coins. */
  cells!: item_cell[];
  /** Who sits around the fire: the formation without its lord. */
  spHeroes!: Sprite[];
  /** Ways to have it more often: worth their gold from an hour on. */
  ndPaid!: Node;
  ndFree!: Node;
  priceDouble!: price_tag;
  priceFive!: price_tag;

  override initWidget(): void {
    this.followState(() => this.showAbsence(), 'MsgLogoutInfoRsp', 'MsgOfficialMultipleRsp');
    this.showAbsence();
    this.showCamp();
  }

  private showCamp(): void {
    const { getcardByPos } = kivra.DataMgr.getDataInst('Card');
    const heroes = POSITIONS.map(position => getcardByPos(position)?.id).filter(
      id => id && !Config('card')?.[id]?.lead,
    );
    for (const [place, sprite] of this.spHeroes.entries()) {
      const figure = paintingOf(heroes[place]) ?? (GUARDS[place] && `art/bookfigure/${GUARDS[place]}`);
      sprite.node.active = !!figure;
      if (figure) this.autoSetSprite(sprite, figure);
    }
  }

  private get seconds(): number {
    const { allLogout = 0, curOut = 0 } = kivra.NewStore.getData('offLineInfo');
    return allLogout + curOut;
  }

  private showAbsence(): void {
    const { allLogout = 0, curOut = 0 } = kivra.NewStore.getData('offLineInfo');
    this.txtLastTime.string = duration(allLogout);
    this.txtNowOffTime.string = duration(curOut);
    this.txtMaxOffline.string = i18n(TEXT.most, getRatioAdd(OFFICE.hoursAway));
    this.ndPaid.active = this.seconds >= HOUR;
    this.ndFree.x = this.ndPaid.active ? ASIDE : 0;
    this.priceDouble.setPrice({ id: CURRENCY.gold, count: this.priceOf(Claim.double) });
    this.priceFive.setPrice({ id: CURRENCY.gold, count: this.priceOf(Claim.fivefold) });
    this.showYield();
  }

  private showYield(): void {
    const yields = getItemDataAtStr(currentStageRow()?.hangreward, false);
    const minutes = Math.ceil(this.seconds / MINUTE);
    const labels = [this.txtReward2, this.txtReward1];
    const bonuses = [monthCardBonus('exp'), monthCardBonus('coin')];
    yields.slice(0, labels.length).forEach(({ id, count }, place) => {
      const amount = (count * minutes * (WHOLE + bonuses[place])) / WHOLE;
      this.cells[place].setItem({ id });
      labels[place].string = thingText({ id, count: amount });
    });
  }

  private priceOf(claim: number): number {
    const anHour = setting(SETTING.offlinePrices, [])[claim - 1];
    return Number(anHour ?? 0) * Math.ceil(this.seconds / HOUR);
  }

  private claim(id: number): void {
    if (!kivra.Net.online) return;
    if (!hasAll({ id: CURRENCY.gold, count: this.priceOf(id) })) {
      tell(TEXT.poor);
      return;
    }
    kivra.Net.request(Proto_MAP.LogoutRwd.MsgGetLogoutRwdReq, { id });
    this.close();
  }

  didClickFree(): void {
    this.claim(Claim.plain);
  }

  didClickDouble(): void {
    this.claim(Claim.double);
  }

  didClickFive(): void {
    this.claim(Claim.fivefold);
  }
}

const duration = (seconds: number) =>
  seconds ? getTimeToChinese(MINUTE * Math.ceil(seconds / MINUTE), false, true) : lang.NotHave;

register(offline_sys);
