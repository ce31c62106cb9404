import { type Label, register } from '../../../engine';
import { view_base } from '../../view_base';

/** Exploits have unlocked another team. */
export class fight_newgroup_sys extends view_base {
  txtNumber!: Label;
  private number = 0;

  /** `groupKey` counts from 0. */
  override initData({ groupKey }: { groupKey: number }): void {
    this.number = groupKey + 1;
  }

  override initWidget(): void {
    this.txtNumber.string = String(this.number);
  }

  didClickTeams(): void {
    this.close();
    kivra.ViewMgr.showUI('fight_groupinfo_sys');
  }
}

register(fight_newgroup_sys);
