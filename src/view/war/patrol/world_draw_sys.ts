import type { Common } from '../../../../content/made/messages';
import { SETTING, VIEW } from '../../../../content/names';
import { type Label, type Node, type RichText, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { addRtColor, setRtColor } from '../../../helpers/texts/markup';
import { thingText } from '../../../helpers/things/rewards';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { ENOUGH, SHORT } from '../../../kit/text';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import { view_base } from '../../view_base';

const TEXT = { sure: 1001486, tooFew: 1001001, rates: 1003076, ratesTitle: 1001095 };
/** Rows of `draw`, with how many charms each takes. */
const [ONCE, TEN_TIMES] = [3, 4];
const TEN = 10;
const SPARKLE = 50001;
/** From the middle of the tray to its corners. */
const TRAY = 250;
/** So many seconds sparkles fall before it is told what came. */
const FALLING = 1;
const MOST = 999;
const GOLDEN = '#ffd56a';

const bag = () => kivra.DataMgr.getDataInst('Bag');

/** The treasury of the patrol, where charms find treasures. */
export class world_draw_sys extends view_base {
  txtOwned!: Label;
  /** Of one draw, and of ten. */
  txtCosts!: Label[];
  rtSure!: RichText;
  /** The middle of the tray, over which sparkles fall. */
  ndDrop!: Node;
  private charm = 0;
  private offer = 0;
  private isShowing = false;

  override initWidget(): void {
    [this.charm, this.offer] = setting(SETTING.treasureCharm, []).map(Number);
    this.addStateLister(({ list = [] }) => this.showDraw(list), 'MsgDrawCardRsp');
    this.followState(() => this.showOwned(), 'MsgMapBagItemDataUpdate');
    this.showOwned();
    this.showSure();
  }

  private get name(): string {
    return Config('item')?.[this.charm]?.name ?? '';
  }

  private showOwned(): void {
    const owned = bag().getItemCount(this.charm);
    this.txtOwned.string = thingText({ id: this.charm, count: owned });
    for (const [place, count] of [1, TEN].entries()) {
      this.txtCosts[place].node.color = owned < count ? SHORT : ENOUGH;
    }
  }

  private showSure(): void {
    const { limitid = 0 } = Config('draw')?.[ONCE] ?? {};
    const { cLowTimes = 0 } = kivra.NewStore.getData('DrawCardInfo');
    setRtColor(this.rtSure, i18n(TEXT.sure, addRtColor(String(limitid - cLowTimes), GOLDEN)), 8);
  }

  // ---- drawing

  private showDraw(list: readonly Common.Reward[]): void {
    this.isShowing = true;
    this.showSure();
    for (const _ of list) {
      const sparkle = kivra.ResMgr.createAnimById(SPARKLE, 1);
      const x = TRAY * (2 * Math.random() - 1);
      sparkle.setPosition(x, (TRAY - Math.abs(x)) * (2 * Math.random() - 1));
      this.ndDrop.addChild(sparkle);
    }
    this.scheduleOnce(() => {
      this.isShowing = false;
      kivra.ViewMgr.showRewardGet(list);
    }, FALLING);
  }

  private draw(id: number, count: number): void {
    if (this.isShowing) return;
    if (bag().getItemCount(this.charm) < count) tell(TEXT.tooFew, this.name);
    else kivra.Net.request(Proto_MAP.Activity.MsgDrawCardReq, { id });
  }

  didClickDrawOne(): void {
    this.draw(ONCE, 1);
  }

  didClickDrawTen(): void {
    this.draw(TEN_TIMES, TEN);
  }

  // ---- what stands around it

  didClickAddBtn(): void {
    const { id, cost = 0, costtype = 0 } = Config('mall')![this.offer];
    const buyData = {
      id: this.charm,
      costId: costtype,
      baseCostNum: cost,
      limitMax: MOST,
      min: 1,
      sureClick: (count: number) => kivra.Net.request(Proto_MAP.Mall.MsgBuyMallItemReq, { id, count }),
    };
    kivra.ViewMgr.showUI('shop_buy_pop', null, 0, { buyData });
  }

  didClickPreLook(): void {
    openDesignatedUI(VIEW.treasureList);
  }

  didClickRate(): void {
    openDesignatedUI(VIEW.rules, { i18Id: TEXT.rates, titleId: TEXT.ratesTitle, txtMid: true });
  }
}

register(world_draw_sys);
