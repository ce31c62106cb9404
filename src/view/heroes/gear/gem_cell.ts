import { levelText } from '../../../../content/rules/terms';
import { Component, frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { canRaiseGem, type Gem } from './equipment_growth';

/** One of the gems of a piece of equipment. */
export class gem_cell extends Component {
  spFrame!: Sprite;
  spGem!: Sprite;
  lbName!: Label;
  lbLevel!: Label;
  ndLight!: Node;

  show(gem: Gem, name: string, isChosen: boolean, isRaised: boolean): void {
    this.spFrame.spriteFrame = frameByName(isChosen ? 'row-on' : 'panel-well');
    this.spGem.spriteFrame = frameByName(`gem-${gem.type}`);
    this.lbName.string = name;
    this.lbLevel.string = levelText(gem.level);
    this.ndLight.active = isRaised && canRaiseGem(gem);
  }
}

register(gem_cell);
