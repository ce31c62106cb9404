import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getColorCfg } from '../../../helpers/texts/colors';
import { pulse } from '../../../kit/pulse';
import { type Mine, offerProfit, PENNANTS, Power } from './mines';

const TEXT = { free: 1002382, full: 1002384 };

/** A city of the ore war on the map. */
export class legion_mining_unit extends BaseComponent {
  txtName!: Label;
  txtHolder!: Label;
  txtCount!: Label;
  ndTruce!: Node;
  spProduction!: Sprite;
  txtProduction!: Label;
  ndHead!: Node;
  spHead!: Sprite;
  ndProfit!: Node;
  ndBubble!: Node;
  private mine!: Mine;

  initData(_index: number, mine: Mine): void {
    const { name = '', show, cityData = {}, reward } = mine;
    const { proStatus = 0, peoStatus, powerStatus = 0, roleNum = 0, aname = '' } = cityData;
    this.mine = mine;
    this.txtName.string = name;
    getColorCfg(this.txtName, show);
    const isHeld = powerStatus === Power.others || powerStatus === Power.own;
    this.txtHolder.string = isHeld ? aname : i18n(TEXT.free);
    this.txtCount.string = `驻守${roleNum}${peoStatus ? i18n(TEXT.full) : ''}`;
    this.ndTruce.active = powerStatus === Power.truce;
    const rich = PENNANTS[proStatus];
    this.spProduction.node.active = !!rich;
    this.txtProduction.string = rich?.text ?? '';
    if (rich) this.spProduction.spriteFrame = frameByName(rich.frame);
    this.ndHead.active = !!reward;
    if (reward) this.autoSetHeadSprite(this.spHead, kivra.DataMgr.getDataInst('Role').getRoleData()?.head ?? 0);
    this.ndProfit.active = !!reward?.getGlod;
    pulse(this.ndBubble, this.ndProfit.active);
  }

  didClickCity(): void {
    if (this.mine.reward?.getGlod) offerProfit();
    else kivra.ViewMgr.showUI('legion_mindetail_sys', null, 0, this.mine);
  }
}

register(legion_mining_unit);
