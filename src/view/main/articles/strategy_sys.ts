import { SETTING } from '../../../../content/names';
import type { NoticeReply } from '../../../../content/schema/login';
import type { StrategyRow } from '../../../../content/tables/offers/welfare.rows';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, type RichText, register, type Scroll } from '../../../engine';
import { dataOf } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { Config } from '../../../tables/config';
import type { common_topbtn_unit } from '../../common/pages/common_topbtn_unit';
import { tabsIn } from '../../common/pages/tab_row';
import { view_base } from '../../view_base';
import type { strategy_unit } from './strategy_unit';

/** The type whose article is a notice of the login server, the place of its tab, and the type of that notice. */
const PREVIEW = { type: 3, place: 2, notice: 4 };
const TEXT = { back: 1001550, claim: 1001549 };
const GAP = 4;
const TO_TOP = 0.2;

const previewNotice = () => kivra.LoginMgr.noticeList?.find(({ type }) => type === PREVIEW.notice);

/** Articles on how to play, which players can like, and a preview that is worth a reward. */
export class strategy_sys extends view_base {
  svTabs!: ScrollView<common_topbtn_unit>;
  /** What all tabs share. */
  tabsWidth = 0;
  ndList!: Node;
  svArticles!: ScrollView<strategy_unit>;
  // the article that is read
  ndDetail!: Node;
  scDetail!: Scroll;
  lbTitle!: Label;
  rtText!: RichText;
  lbBack!: Label;
  // the preview
  ndPreview!: Node;
  lbPreview!: Label;
  rtPreview!: RichText;
  ndClaim!: Node;
  ndClaimed!: Node;
  lbClaim!: Label;

  private type = 0;
  private preview: StrategyRow | undefined;
  private isAsked = false;

  override initWidget(): void {
    this.lbBack.string = i18n(TEXT.back);
    this.lbClaim.string = i18n(TEXT.claim);
    this.followState(() => this.showTab(), 'MsgStrategyInfoRsp', 'MsgStrategyAgreeRsp');
    this.addStateLister(() => this.showClaim(), 'MsgStrategyRwdRsp');
    const tabs = tabsIn(SETTING.strategyTabs).filter((_, place) => place !== PREVIEW.place || previewNotice());
    const width = (this.tabsWidth + GAP) / tabs.length - GAP;
    this.svTabs.showItem(
      tabs.map(({ type, name }, place) => ({
        name,
        width,
        clickNow: !place,
        clickBack: () => this.choose(type),
      })),
    );
  }

  private choose(type: number): void {
    this.type = type;
    this.showTab();
  }

  private showTab(): void {
    const { type } = this;
    const rows = Object.values(Config('strategy') ?? {}).filter(row => row.type === type);
    const isPreview = type === PREVIEW.type;
    this.ndDetail.active = false;
    this.ndPreview.active = isPreview;
    this.ndList.active = !isPreview;
    if (isPreview) this.showPreview(rows[0]);
    else this.showArticles([...rows.filter(({ top }) => top), ...rows.filter(({ top }) => !top)]);
  }

  // ---- articles

  private showArticles(rows: readonly StrategyRow[]): void {
    const { agreeList } = kivra.NewStore.getData('StrategyInfo');
    const open = (row: StrategyRow) => this.read(row);
    this.svArticles.showItem(
      rows.map(row => ({
        row,
        open,
        liked: recordOf(row)?.agree === 1,
        count: dataOf(agreeList, ['id', 'version'], [row.id, row.version])?.count ?? 0,
      })),
    );
  }

  private read({ title = '', text = '' }: StrategyRow): void {
    this.ndList.active = false;
    this.ndDetail.active = true;
    this.scDetail.scrollToOffset(0, 0, TO_TOP);
    this.lbTitle.string = title;
    this.rtText.string = text;
  }

  didClicBack(): void {
    this.ndDetail.active = false;
    this.ndList.active = true;
  }

  // ---- the preview

  private showPreview(row?: StrategyRow): void {
    this.preview = row;
    this.lbPreview.string = row?.title ?? '';
    this.showClaim();
    const notice = previewNotice();
    if (this.isAsked || !notice) return;
    this.isAsked = true;
    kivra.LoginMgr.requestNotice(notice.id, (reply: NoticeReply) => {
      const text = (Array.isArray(reply) ? reply[0] : reply)?.notice;
      if (text && this.isValid) this.rtPreview.string = text;
    });
  }

  private showClaim(): void {
    const isClaimed = !!this.preview && !!recordOf(this.preview)?.reward;
    this.ndClaimed.active = isClaimed;
    this.ndClaim.active = !isClaimed;
  }

  didClickGetReward(): void {
    if (this.preview) kivra.Net.request(Proto_MAP.Strategy.MsgStrategyRwdReq, { id: this.preview.id });
  }
}

/** What the player thinks of this version of an article. */
const recordOf = ({ id, version }: StrategyRow) =>
  dataOf(kivra.NewStore.getData('StrategyInfo').strategy, ['id', 'version'], [id, version]);

register(strategy_sys);
