import type { MainCity } from '../../../../content/made/messages';
import type { PasspaintRow } from '../../../../content/tables/city/city.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';

const TEXT = { inUse: 1001167, stage: 1001156 };
/** By the numbers of the paintings, from 1. */
const PICTURES = ['peach', 'cliff', 'cottage', 'pass', 'crane', 'terrace', 'maple', 'lake', 'gorge', 'sea'];

interface Entry {
  passCfg: PasspaintRow;
  /** Nothing until its stage is passed. */
  tongData: MainCity.CityPaint | undefined;
  isChosen: boolean;
  clickBack(paintId: number): void;
}

/** A painting on the wall of the hall, or a scroll that is still rolled up. */
export class city_tong_unit extends BaseComponent {
  spScroll!: Sprite;
  spPainting!: Sprite;
  ndLight!: Node;
  spName!: Sprite;
  txtName!: Label;
  txtUse!: Label;
  txtPass!: Label;
  private entry: Entry | undefined;

  initData(_index: number, entry: Entry): void {
    const { passCfg, tongData, isChosen } = entry;
    const { paintid = 0, name = '', passlv = 0 } = passCfg;
    this.entry = entry;
    this.spScroll.spriteFrame = frameByName(tongData ? 'painting-scroll' : 'painting-shut');
    this.spPainting.node.active = !!tongData;
    this.spPainting.spriteFrame = frameByName(`painting-${PICTURES[paintid - 1]}`);
    this.txtName.string = name;
    this.txtName.node.color = isChosen ? '#6b2f1e' : '#fff3d0';
    this.spName.spriteFrame = frameByName(isChosen ? 'city-plate-silk' : 'city-plate');
    this.txtUse.string = tongData?.use ? i18n(TEXT.inUse) : '';
    this.txtPass.string = tongData ? '' : i18n(TEXT.stage, passlv).replace('开启', '\n开启');
    this.ndLight.active = isChosen;
  }

  didClickThisBtn(): void {
    const { passCfg, isChosen, clickBack } = this.entry ?? {};
    if (!isChosen) clickBack?.(passCfg?.paintid ?? 0);
  }
}

register(city_tong_unit);
