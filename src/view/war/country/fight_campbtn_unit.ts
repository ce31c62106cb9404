import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, register, type Sprite } from '../../../engine';
import { getCampColor, getCampName, getColorCfg } from '../../../helpers/texts/colors';
import { flagOf } from './flags';

/** How many cities a country holds. */
export class fight_campbtn_unit extends BaseComponent {
  spBoard!: Sprite;
  spStandard!: Sprite;
  txtName!: Label;
  txtCount!: Label;

  initData(_index: number, { campId, campNum }: { campId: number; campNum: number }): void {
    this.spBoard.spriteFrame = frameByName(`war-board-${flagOf(campId)}`);
    this.spStandard.spriteFrame = frameByName(`war-standard-${flagOf(campId)}`);
    this.txtName.string = getCampName(campId);
    this.txtCount.string = String(campNum);
    getColorCfg(this.txtName, getCampColor(campId));
  }
}

register(fight_campbtn_unit);
