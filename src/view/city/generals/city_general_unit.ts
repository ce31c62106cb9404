import type { Common } from '../../../../content/made/messages';
import type { FetterRow } from '../../../../content/tables/city/city.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { dress } from '../../../kit/dress';
import { pulse } from '../../../kit/pulse';
import type { row_grid } from '../../../kit/row_grid';
import type { city_campattr_unit } from '../camp/city_campattr_unit';
import type { city_head_unit } from './city_head_unit';

const [READY, ACTIVE] = [1, 2];
const NOT_READY = 1002335;
/** Heads and attributes that one line holds. */
const LINE = { heads: 3, attributes: 2 };
const ATTRIBUTES_HEIGHT = 40;

interface GeneralsEntry {
  cfgInfo: FetterRow;
  fetInfo: Common.IdStatus | undefined;
}

/** A group of heroes, who strengthen everybody for good once they have been together. */
export class city_general_unit extends BaseComponent {
  spBg!: Sprite;
  spTitleBg!: Sprite;
  txtTitle!: Label;
  vwHead!: row_grid<city_head_unit>;
  vwAttr!: row_grid<city_campattr_unit>;
  ndActive!: Node;
  spActive!: Sprite;
  txtActive!: Label;
  ndHaveActive!: Node;
  ndHeight = 296;
  /** What a second line of heads adds to the height. */
  addNum = 144;
  valueColor = '#2c8a10';
  private entry!: GeneralsEntry;

  initData(_index: number, entry: GeneralsEntry): void {
    this.entry = entry;
    const { name = '', quality = 4, card = [], attr = [] } = entry.cfgInfo;
    const { status } = this;
    const isActive = status === ACTIVE;
    this.txtTitle.string = name;
    this.spTitleBg.spriteFrame = frameByName(`fetter-${quality}`);
    this.vwHead.showItem(card.map(id => ({ id, state: status })));
    const color = isActive ? this.valueColor : undefined;
    this.vwAttr.showItem(
      attr.map(([attrName, value, isPer]) => ({ attrName, value, isPer, nameColor: color, valueColor: color })),
    );
    this.showButton(status);
    const more = card.length > LINE.heads ? this.addNum : 0;
    this.node.height = this.ndHeight + more + (attr.length > LINE.attributes ? ATTRIBUTES_HEIGHT : 0);
  }

  private get status(): number | undefined {
    return this.entry.fetInfo?.status;
  }

  private showButton(status?: number): void {
    const isReady = status === READY;
    this.spBg.spriteFrame = frameByName(isReady ? 'row-on' : 'row');
    this.ndActive.active = status !== ACTIVE;
    this.ndHaveActive.active = status === ACTIVE;
    dress(this.spActive, this.txtActive, isReady ? 'red' : 'off');
    pulse(this.txtActive.node, isReady);
  }

  didClickActive(): void {
    const { id } = this.entry.cfgInfo;
    if (this.status === READY) kivra.Net.request(Proto_MAP.MainCity.MsgFamousCardReq, { id });
    else tell(NOT_READY);
  }
}

register(city_general_unit);
