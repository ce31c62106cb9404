/*
 * Fills the tab of one war machine in the strip. setData takes care of what stays the same for a
 * machine, such as its picture, name and quality, then calls showState for what can change: level,
 * stars and whether the player has it. The replies about machines call showState alone, so the tab
 * stays up to date without being filled again.
 */
import { levelText } from '../../../../content/rules/terms';
import { frameByName, type Label, register, type Sprite } from '../../../engine';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import type { star_row } from '../../../kit/heroes/star_row';
import { Config } from '../../../tables/config';
import { shop_btn_unit } from '../../common/pages/shop_btn_unit';
import type { TabData } from '../../common/pages/tab_row';
import { machines } from './machine_rows';

export interface MachineTab extends TabData {
  /** Its id, and that of its item. */
  type: number;
}

/**
 * Equal to the width of the card in the prefab.
 */
const WIDTH = 114;

/** The tab of a war machine. */
export class mechanism_main_unit extends shop_btn_unit {
  /**
   * With declare, the type is narrowed without making a second field, which could otherwise wipe
   * the value kept by the base class.
   */
  declare btnData: MachineTab;
  spGround!: Sprite;
  spFrame!: Sprite;
  spMachine!: Sprite;
  stars!: star_row;
  lbName!: Label;
  lbLevel!: Label;

  override onLoad(): void {
    // A reply may arrive before the tab has been given its data, hence the check on btnData.
    this.followState(
      () => this.btnData && this.showState(),
      'MsgGearLvUpRsp',
      'MsgGearStarUpRsp',
      'MsgGearDressRsp',
      'MsgGearInfoRsp',
    );
  }

  /**
   * Passes on the width of the card, whatever width the caller gives.
   */
  override setWidth(): void {
    super.setWidth(WIDTH);
  }

  override setData(data: MachineTab): void {
    // Must come first, as showState at the end reads btnData and not the argument.
    super.setData(data);
    const { type: id } = data;
    // Quality picks both the ground and the frame; an item without one gets the pictures of
    // quality 1.
    const quality = Config('item')?.[id]?.quality ?? 1;
    this.spGround.spriteFrame = frameByName(`card-ground-${quality}`);
    this.spFrame.spriteFrame = frameByName(`card-${quality}`);
    this.autoSetItemSprite(this.spMachine, id, 1, null, false, true);
    setTxtItemColor(this.lbName, { id });
    this.showState();
  }

  private showState(): void {
    const machine = machines().getMechaDataById(this.btnData.type);
    this.lbLevel.string = machine ? levelText(machine.lv) : '未激活';
    this.stars.setStars(machine?.star);
    this.spMachine.setState(machine ? 0 : 1);
  }
}

register(mechanism_main_unit);
