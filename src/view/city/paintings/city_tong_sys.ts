import { OFFICE } from '../../../../content/rules/offices';
import { levelText } from '../../../../content/rules/terms';
import type { PaintRow } from '../../../../content/tables/city/city.rows';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { dataOf } from '../../../helpers/data';
import { tell } from '../../../helpers/tell';
import { attributeTexts, merged } from '../../../helpers/things/attributes';
import { getRatioAdd } from '../../../helpers/things/items';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import type { cost_line } from '../../../kit/things/cost_line';
import { Config } from '../../../tables/config';
import { lang } from '../../../tables/lang_cn';
import { rowWith } from '../../../tables/row_with';
import { yielding_base } from '../buildings/yielding_base';
import type { city_campattr_unit } from '../camp/city_campattr_unit';
import type { city_tong_unit } from './city_tong_unit';

const HALL = 11;
const TEXT = { rules: 1001155, title: 1001115, short: 1001001 };
const [SIZE, NAME, VALUE] = [22, '#4a8a7a', '#1c6f5c'];

/** The painting hall: every painting helps all heroes, and the one that is shown a little more. */
export class city_tong_sys extends yielding_base {
  vwTopTong!: ScrollView<city_tong_unit>;
  txtLeftRankName!: Label;
  txtRightRankName!: Label;
  vwLeftAttr!: ScrollView<city_campattr_unit>;
  vwRightAttr!: ScrollView<city_campattr_unit>;
  txtLeftSpe!: Label;
  txtRigthSpe!: Label;
  ndAttrLeft!: Node;
  ndAttrRight!: Node;
  ndBotArrow!: Node;
  cost!: cost_line;
  ndUpBtn!: Node;
  ndUseBtn!: Node;
  txtNotOpen!: Label;
  vwBotAllAttr!: ScrollView<city_campattr_unit>;
  override _buildId = HALL;
  protected override hint = 1001154;
  private _paintId = 0;

  override initWidget(): void {
    super.initWidget();
    const changes = ['MsgPaintLvUpRsp', 'MsgActivePaintRsp', 'MsgSelectPaintRsp', 'MsgCTongInfoRsp'] as const;
    this.followState(() => this.showAll(), ...changes);
    this._paintId = this.wall[0]?.paintid ?? 0;
    this.showAll();
  }

  protected override ratio(): number {
    return getRatioAdd(OFFICE.gallery);
  }

  private get wall() {
    return Object.values(Config('passpaint') ?? {});
  }

  private get owned() {
    return kivra.NewStore.getData('TongData').paint ?? [];
  }

  private rowOf(id: number, level: number): PaintRow | undefined {
    return rowWith('paint', { paintid: id, lv: level });
  }

  private showAll(): void {
    this.vwTopTong.showItem(
      this.wall.map(passCfg => ({
        passCfg,
        tongData: dataOf(this.owned, 'id', passCfg.paintid),
        isChosen: passCfg.paintid === this._paintId,
        clickBack: (id: number) => this._paintClick(id),
      })),
    );
    this._showBotAttrs();
    this._showAllAddAttr();
  }

  private _paintClick(id: number): void {
    this._paintId = id;
    this.showAll();
  }

  /** What the painting gives now, and with one level more. */
  private _showBotAttrs(): void {
    const painting = dataOf(this.owned, 'id', this._paintId);
    const level = painting?.lv ?? 1;
    const [now, next] = [this.rowOf(this._paintId, level), this.rowOf(this._paintId, level + 1)];
    this.txtLeftRankName.string = levelText(level);
    this.txtLeftSpe.string = specialOf(now);
    this.vwLeftAttr.showItem(now?.baseattr?.map(([attrName, value]) => ({ attrName, value, size: SIZE })));
    for (const node of [this.ndAttrRight, this.ndBotArrow]) node.active = !!next;
    this.ndAttrLeft.x = next ? -this.ndAttrRight.x : 0;
    if (next) {
      const colors = { size: SIZE, nameColor: NAME, valueColor: VALUE };
      this.txtRightRankName.string = levelText(level + 1);
      this.txtRigthSpe.string = specialOf(next);
      this.vwRightAttr.showItem(next.baseattr?.map(([attrName, value]) => ({ attrName, value, ...colors })));
    }
    this.cost.setCosts(getItemDataAtStr(now?.consumes, false));
    this.ndUpBtn.active = !!painting && !!next;
    this.ndUseBtn.active = !!painting && !painting.use;
    this.txtNotOpen.string = painting ? '' : lang.TxtNotOpen;
  }

  /** All that the paintings give together. */
  private _showAllAddAttr(): void {
    const totals = merged(this.owned.flatMap(({ id, lv }) => this.rowOf(id, lv)?.baseattr ?? []));
    totals.sort(([one], [other]) => one - other);
    this.vwBotAllAttr.showItem(totals.map(([attrName, value]) => ({ attrName, value, size: SIZE })));
  }

  didClickUpPaint(): void {
    const { lv = 1 } = dataOf(this.owned, 'id', this._paintId) ?? {};
    const [price] = getItemDataAtStr(this.rowOf(this._paintId, lv)?.consumes, false);
    if (!price) return;
    const held = kivra.DataMgr.getDataInst('Bag').getItemCount(price.id);
    if (held < price.count) tell(TEXT.short, Config('item')?.[price.id]?.name ?? '');
    else kivra.Net.request(Proto_MAP.MainCity.MsgPaintLvUpReq, { id: this._paintId });
  }

  didClickUsePaint(): void {
    kivra.Net.request(Proto_MAP.MainCity.MsgSelectPaintReq, { id: this._paintId });
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXT.rules, TEXT.title);
  }
}

function specialOf({ useattr }: Partial<PaintRow> = {}): string {
  if (!useattr?.length) return '';
  const { name, value } = attributeTexts(useattr[0]);
  return `${name}:${value}`;
}

register(city_tong_sys);
