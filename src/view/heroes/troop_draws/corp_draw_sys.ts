import type { Activity } from '../../../../content/made/messages';
import { register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { setTxtOutLine } from '../../../helpers/texts/markup';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { Config } from '../../../tables/config';
import { city_card_sys } from '../../city/recruit/city_card_sys';

/** Rows of `treasure`. */
const [ONCE, TEN_TIMES] = [9, 10];
const TEN = 10;
const TEXT = {
  heading: 1002925,
  hope: 1002970,
  sure: 1002972,
  one: 1002926,
  ten: 1002927,
  countdown: 1002971,
  now: 1001096,
  points: 1002973,
};
const RATE = { topId: 1001095, desId: 1002933 };

const state = () => kivra.NewStore.getData('CorpDraw');
const rowOf = (id: number) => Config('treasure')?.[id];
const priceOf = (id: number) => getItemDataAtStr(rowOf(id)?.consume, false)[0]?.count ?? 0;

/** Troops are recruited as heroes are, and leave points behind to choose others for. */
export class corp_draw_sys extends city_card_sys {
  override _cfgsData: city_card_sys['_cfgsData'] = 'treasure';

  override _initView(): void {
    this.rtTopTen.string = setTxtOutLine(i18n(TEXT.heading));
    this.rtTopRed.string = setTxtOutLine(i18n(TEXT.hope));
    this.rtMustOra.string = i18n(TEXT.sure);
    // tenths of the way to the next sure one, in percent
    this.rtLeftScore.string = i18n(TEXT.one, 10, rowOf(ONCE)?.point ?? 0);
    this.rtRightScore.string = i18n(TEXT.ten, 100, rowOf(TEN_TIMES)?.point ?? 0);
    this._oneConsume = priceOf(ONCE);
    this._tenConsume = priceOf(TEN_TIMES);
    this._setRightNum();
  }

  override _initEvent(): void {
    this.addStateLister(reply => this.showDraws(reply), 'MsgCorpsDrawRsp');
    this.addStateLister(() => this.showDraws(), 'MsgCorpsDrawInfoRsp');
  }

  override _updateDrawInfo(): void {
    this.showDraws();
  }

  private showDraws(reply?: Activity.MsgCorpsDrawRsp): void {
    if (reply?.rewardList) kivra.ViewMgr.showUI('common_getcorp_sys', null, 0, { list: reply.rewardList });
    const { freeCd = 0, times = 0 } = state();
    this.showState(freeCd, times);
    const left = TEN - times;
    this.rtLeftCount.string = left ? i18n(TEXT.countdown, left) : i18n(TEXT.now);
    this._updateLeftScore();
  }

  /** Nothing but gold pays for troops. */
  override _updataItemNum(): void {
    this.txtLeftBook.string = this.txtRightBook.string = '';
    this.ndLeftDia.active = !this._isFree;
    this._setRightNum();
  }

  override _updateLeftScore(): void {
    this.txtPreScore.string = i18n(TEXT.points) + (state().last ?? 0);
  }

  // ---- buttons

  override didClickDrawOne(): void {
    this.draw(ONCE, this._isFree ? 0 : this._oneConsume);
  }

  override didClickDrawTen(): void {
    this.draw(TEN_TIMES, this._needTen);
  }

  protected override requestDraw(id: number): void {
    kivra.Net.request(Proto_MAP.Activity.MsgCorpsDrawReq, { id });
  }

  override didClickPreLook(): void {
    kivra.ViewMgr.showUI('city_tankpre_sys', null, 0, { showType: 1 });
  }

  override didClickExc(): void {
    kivra.ViewMgr.showUI('corp_tankexc_sys');
  }

  override didClickRate(): void {
    kivra.ViewMgr.showUI('city_rate_sys', null, 0, RATE);
  }
}

register(corp_draw_sys);
