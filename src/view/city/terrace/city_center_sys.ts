/*
 * Runs the terrace window, drawing from the shared store and keeping no copy of the paintings.
 * Opening it draws what the store already holds, asks for fresh data and then asks again every few
 * seconds; the listed replies lead back to `show`. Counters have their own path through
 * `showCounts`, which also starts the countdown to the next guiding. Meanwhile `update` watches
 * whether the player's painting is finished.
 */
import { COUNTER, CURRENCY, SETTING, VIEW } from '../../../../content/names';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { getMoneyCount, getNetCount, getOneTypeCount } from '../../../helpers/things/counts';
import { paintingOf } from '../../../helpers/things/figures';
import { itemEnough } from '../../../helpers/things/prices';
import { getCountDownByTimeStamp, getServTime, getTimeDownStrAtSecond } from '../../../helpers/time';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import type { price_tag } from '../../../kit/things/price_tag';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import { view_base } from '../../view_base';
import type { city_center_unit } from './city_center_unit';

const TEXT = { tooLate: 1001258, endNow: 1001385, rules: 1001343, log: 1001354 };
/** Seconds between two looks at what the others do. */
const LOOK = 5;
const BY_USES = 2;
/**
 * Messages after which the cards are drawn anew. One that is not listed would leave them as they
 * were until a listed one comes.
 */
const PAINTINGS = [
  'MsgTongQueInfoRsp',
  'MsgUpdateTongRsp',
  'MsgTongGuideRsp',
  'MsgOnTimeTongRefreshRsp',
  'MsgRefreshTongRsp',
] as const;

/** The terrace on which everybody paints: the player in the middle, others around. */
export class city_center_sys extends view_base {
  own!: city_center_unit;
  /** By the places of the paintings. */
  others!: city_center_unit[];
  spPainter!: Sprite;
  /** What is there while the player paints nothing. */
  ndPicture!: Node;
  /** What is there while a painting is made. */
  ndAddSpeed!: Node[];
  addSpeedPrice!: price_tag;
  txtChange!: Label;
  txtFinger!: Label;
  /** When the player can guide once more. */
  txtTime!: Label;

  override initWidget(): void {
    this.followState(() => this.show(), ...PAINTINGS);
    this.followState(() => this.showCounts(), 'MsgCountUpdate', 'MsgAllCountRsp');
    // The log opens on the reply, as the click merely asks for it. `showType` tells the two lists
    // apart, 3 for `serLog` and 4 for `log`.
    this.addStateLister(({ serLog = [], log = [] }) => {
      kivra.ViewMgr.showUI('city_log_sys', null, 0, {
        serLog: serLog.map(entry => ({ ...entry, showType: 3 as const })),
        ownLog: log.map(entry => ({ ...entry, showType: 4 as const })),
        titleId: TEXT.log,
      });
    }, 'MsgCheckTongLogRsp');
    const { id } = kivra.DataMgr.getDataInst('Card').getMyHeroCardData() ?? {};
    const look = paintingOf(id);
    // Without a picture for the hero the sprite is left alone.
    if (look) this.autoSetSprite(this.spPainter, look);
    this.addSpeedPrice.setPrice({ id: CURRENCY.gold, count: this.price });
    this.show();
    this.showCounts();
    kivra.Net.request(Proto_MAP.TongQueTan.MsgTongQueInfoReq);
    this.schedule(() => kivra.Net.request(Proto_MAP.TongQueTan.MsgOnTimeTongRefreshReq), LOOK);
  }

  private get painting() {
    // Undefined while the list is missing or empty, which the other methods take as nothing being
    // painted.
    return kivra.NewStore.getData('TongQueTanInfo').tongPaint?.[0];
  }

  private get price(): number {
    // The second entry of the setting is the price. A missing or unreadable one gives 0 instead of
    // NaN.
    return Number(setting(SETTING.paintingAtOncePrice, [])[1]) || 0;
  }

  private show(): void {
    const { painting } = this;
    this.own.node.active = !!painting;
    if (painting) this.own.setData(painting);
    this.ndPicture.active = !painting;
    for (const node of this.ndAddSpeed) node.active = !!painting;
    const { tarList } = kivra.NewStore.getData('TongQueTanInfo');
    // A card whose place has no painting in the list is hidden. With five paintings, the cards at
    // 5 to 7 go.
    this.others.forEach((card, place) => {
      const other = tarList?.[place];
      card.node.active = !!other;
      if (other) card.initData(place, other);
    });
  }

  private showCounts(): void {
    this.txtChange.string = getNetCount(COUNTER.painting);
    this.txtFinger.string = getNetCount(COUNTER.guidance);
    const { nextcount = 0 } = getOneTypeCount(COUNTER.guidance) ?? {};
    this.txtTime.string = '';
    // A moment already past is passed on as 0, and the text was emptied before, so no old time
    // remains on screen.
    this.setDownTimestamp(getCountDownByTimeStamp(nextcount) ? nextcount : 0);
  }

  override timeDown(): void {
    const left = getCountDownByTimeStamp(getOneTypeCount(COUNTER.guidance)?.nextcount);
    this.txtTime.string = `(${getTimeDownStrAtSecond(left)})`;
  }

  override timeEnd(): void {
    this.txtTime.string = '';
    // The reply to this runs `showCounts` again, which starts the next countdown if another moment
    // lies ahead.
    kivra.Net.request(Proto_MAP.Count.MsgAllCountReq);
  }

  override update(dt: number): void {
    super.update(dt);
    // Finished means that server time is past `expired`: an end at 999 counts when it is 1000, an
    // end at 1000 does not yet.
    const { painting: item } = this;
    // it waits for the player to see it
    if (item && item.expired < getServTime()) kivra.ViewMgr.showUI('city_center3_pop', null, 0, { item });
  }

  didClickDrawBtn(): void {
    kivra.ViewMgr.showUI('city_center_pop');
  }

  didClickAddSpeed(): void {
    const { painting, price } = this;
    if (!painting) return;
    // The row's `expired` is the full duration in seconds; that of the painting is its end.
    const { expired = 0 } = Config('tongque')?.[painting.id] ?? {};
    // Refuses once half of the time or less is left. Of 600 seconds, 301 left gives 602 and goes
    // on to the question, while 300 gives 600 and is too late.
    if (2 * getCountDownByTimeStamp(painting.expired) <= expired) {
      tell(TEXT.tooLate);
      return;
    }
    // Gold is checked after the player agrees, against the same price that the question named.
    const sureCallback = () => {
      if (itemEnough({ id: CURRENCY.gold, count: price, showpop: true })) {
        kivra.Net.request(Proto_MAP.TongQueTan.MsgTongQuickReq);
      }
    };
    kivra.ViewMgr.showAlert({ describe: i18n(TEXT.endNow, price), sureCallback });
  }

  didClickChangeOneBtn(): void {
    // The new batch arrives as one of the `PAINTINGS` messages, which redraws the cards.
    kivra.Net.request(Proto_MAP.TongQueTan.MsgRefreshTongReq);
  }

  didClickAddCount(): void {
    const id = COUNTER.painting;
    kivra.ViewMgr.showBuyCount({ id, cost: getMoneyCount(id), type: BY_USES });
  }

  didClickLog(): void {
    kivra.Net.request(Proto_MAP.TongQueTan.MsgCheckTongLogReq);
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXT.rules);
  }

  didClickShop(): void {
    openDesignatedUI(VIEW.terraceShop);
  }
}

register(city_center_sys);
