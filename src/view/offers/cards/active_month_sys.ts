import { ACTIVITY } from '../../../../content/names';
import { CARD_GOLD, monthCard } from '../../../../content/rules/activities/month_card';
import { OFFICE } from '../../../../content/rules/offices';
import { register } from '../../../engine';
import { READY, WAITING } from '../../../global/rewards';
import { i18n } from '../../../helpers/i18n';
import { setTxtOutLine } from '../../../helpers/texts/markup';
import { getRatioAdd } from '../../../helpers/things/items';
import { getPriceAtPayId } from '../../../helpers/things/prices';
import { isTimeStampEffective } from '../../../helpers/time';
import { rulesOf } from '../../../mgrs/data/active/rules';
import { Config } from '../../../tables/config';
import { lang } from '../../../tables/lang_cn';
import { view_base } from '../../view_base';
import type { pass_card } from './pass_card';

const PERCENT = 100;

interface Card {
  /** Its rows of `monthcard` and of `recharge`. */
  type: keyof typeof CARD_GOLD;
  payId: number;
  text: number;
  /** What the official rank raises it by. */
  ratio: number;
}

const MONTH: Card = { type: 1, payId: 130, text: 1001297, ratio: OFFICE.monthCard };
const FOREVER: Card = { type: 2, payId: 131, text: 1001298, ratio: OFFICE.foreverCard };
const NOTES = { month: '三十日内，日日有赏', forever: 1001301 };

/** The month card and the one for ever. */
export class active_month_sys extends view_base {
  month!: pass_card;
  forever!: pass_card;

  override initWidget(): void {
    this.followState(() => this.showStates(), 'MsgMonthCardInfoRsp', 'MsgMonthCardRwdRsp');
    this.followState(() => this.showTexts(), 'UpdateActData', 'MsgOfficialMultipleRsp');
    this.month.lbNote.string = NOTES.month;
    this.forever.lbNote.string = i18n(NOTES.forever);
    this.showTexts();
    this.showStates();
  }

  private showTexts(): void {
    this.showText(this.month, MONTH);
    this.showText(this.forever, FOREVER);
  }

  private showText(view: pass_card, { type, text, ratio }: Card): void {
    const { exp = 0, lv = 0 } = Config('monthcard')?.[type] ?? {};
    view.lbBonus.string = `经验铜钱+${exp / PERCENT}%　武将升级+${lv / PERCENT}%`;
    const rules = rulesOf(ACTIVITY.monthCard, monthCard.gold);
    if (!rules.length) return;
    const countOf = (place: number) => Math.floor((rules[place]?.reward?.[0].count ?? 0) * getRatioAdd(ratio));
    const { daily, atOnce } = CARD_GOLD[type];
    view.rtText.string = setTxtOutLine(i18n(text, countOf(daily), countOf(atOnce)));
  }

  private showStates(): void {
    const { monBuy, monEnd = 0, monStatus = 0, superStatus = 0 } = kivra.NewStore.getData('monthInfo');
    const isRunning = isTimeStampEffective(monEnd);
    const isOver = !!monBuy && !isRunning;
    const price = getPriceAtPayId(MONTH.payId);
    this.month.setState(
      isOver && monStatus !== READY ? WAITING : monStatus,
      isOver ? `${price} ${lang.ContinueCard}` : price,
      isRunning ? monEnd : 0,
    );
    this.forever.setState(superStatus, getPriceAtPayId(FOREVER.payId));
  }

  didClickBuyMonth(): void {
    kivra.SdkMgr.requestRecharge(MONTH.payId);
  }

  didClickBuyForever(): void {
    kivra.SdkMgr.requestRecharge(FOREVER.payId);
  }

  didClickGetMonth(): void {
    this.claim(MONTH);
  }

  didClickGetForever(): void {
    this.claim(FOREVER);
  }

  private claim({ type }: Card): void {
    kivra.Net.request(Proto_MAP.Activity.MsgMonthCardRwdReq, { type });
  }
}

register(active_month_sys);
