import type { MallRow } from '../../../../content/tables/main/stage.rows';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { Config } from '../../../tables/config';
import { heroOffers } from '../../city/recruit/hero_offers';
import { view_base } from '../../view_base';
import type { corp_tanklit_unit } from './corp_tanklit_unit';

/** The type that troops have in `mall`. */
const TROOPS = 34;
const TEXT = { points: 1002973, tooFew: 1002934, sure: 1002984 };

const points = () => kivra.NewStore.getData('CorpDraw').last ?? 0;

/** Troops of one's choice for the points that draws bring. */
export class corp_tankexc_sys extends view_base {
  txtPreScore!: Label;
  vwTank!: ScrollView<corp_tanklit_unit>;
  /** What is being exchanged: the answers to other purchases mean nothing here. */
  private awaited: { id: number; troop: number } | undefined;

  override initWidget(): void {
    this.addStateLister(() => this.showPoints(), 'MsgCorpsDrawInfoRsp');
    this.addStateLister(({ mallBuy = [] }) => this.celebrate(mallBuy), 'MsgBuyMallItemRsp');
    this.addStateLister(() => {
      this.awaited = undefined;
    }, 'MsgError');
    this.vwTank.showItem(
      heroOffers(TROOPS).map(({ mallCfg }) => ({
        mallCfg,
        exchange: (troop: number) => this.exchange(mallCfg, troop),
      })),
    );
    this.showPoints();
  }

  private showPoints(): void {
    this.txtPreScore.string = i18n(TEXT.points) + points();
  }

  private exchange({ id, cost = 0 }: MallRow, troop: number): void {
    if (points() < cost) {
      tell(TEXT.tooFew);
      return;
    }
    kivra.ViewMgr.showAlert({
      describe: i18n(TEXT.sure, Config('item')?.[troop]?.name ?? ''),
      sureCallback: () => {
        this.awaited = { id, troop };
        kivra.Net.request(Proto_MAP.Mall.MsgBuyMallItemReq, { id, count: 1 });
      },
    });
  }

  private celebrate(bought: readonly { id: number }[]): void {
    const { awaited } = this;
    if (!awaited || !bought.some(({ id }) => id === awaited.id)) return;
    this.awaited = undefined;
    kivra.ViewMgr.showUI('common_getcorp_sys', null, 0, { list: [awaited.troop] });
  }
}

register(corp_tankexc_sys);
