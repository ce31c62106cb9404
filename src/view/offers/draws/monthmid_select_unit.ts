/*
 * Acts as one tab in a row of choices. It lights itself when tapped and reports to its owner
 * through clickBack; putting out the former choice is left to the owner.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';

interface Option {
  name: string;
  /** It is the present choice. */
  clickNow: boolean;
  clickBack(option: monthmid_select_unit): void;
}

/** One of several sets to choose. */
export class monthmid_select_unit extends BaseComponent {
  ndSelect!: Node;
  txtNormalName!: Label;
  txtSelName!: Label;
  place = 0;
  private option!: Option;

  initData(index: number, option: Option): void {
    this.place = index;
    this.setData(option);
  }

  setData(option: Option): void {
    this.option = option;
    this.txtNormalName.string = option.name;
    this.txtSelName.string = option.name;
    // Cleared first, because didClick does nothing on a lit tab and a preset choice would then go
    // unreported.
    this.setSelect(false);
    if (option.clickNow) this.didClick();
  }

  setSelect(on: boolean): void {
    this.ndSelect.active = on;
  }

  didClick(): void {
    // A second tap on the present choice must not report it again.
    if (this.ndSelect.active) return;
    this.setSelect(true);
    this.option.clickBack(this);
  }
}

register(monthmid_select_unit);
