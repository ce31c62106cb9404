import type { SoldierRow } from '../../../../content/tables/troops/troops.rows';
import { type Label, type Node, register } from '../../../engine';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { corp_detail_unit } from './corp_detail_unit';

interface TroopData extends SoldierRow {
  /** It can be disbanded: this one of the bag. */
  showButton?: boolean;
  uid?: number;
}

/** Explains a troop; one of the bag can be turned into material. */
export class corp_detail_sys extends view_base {
  lbTitle!: Label;
  detail!: corp_detail_unit;
  ndMelt!: Node;
  private troop: TroopData | undefined;

  override initData(troop: TroopData): void {
    this.troop = troop;
  }

  override initWidget(): void {
    this.detail.setData(this.troop);
    this.lbTitle.string = Config('item')?.[this.troop?.itemid ?? 0]?.name ?? this.lbTitle.string;
    this.ndMelt.active = !!this.troop?.showButton;
  }

  didClickItem(): void {
    const uid = this.troop?.uid;
    if (uid) kivra.Net.request(Proto_MAP.Corps.MsgCorpsSmeltReq, { uidList: [uid] });
    this.close();
  }
}

register(corp_detail_sys);
