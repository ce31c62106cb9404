import { type Label, register } from '../../../engine';
import { setLevelColor, setTxtItemColor } from '../../../helpers/texts/colors';
import { view_base } from '../../view_base';
import type { level_panel } from './level_panel';

/** Raises a hero who is not in the team. */
export class card_uplv_sys extends view_base {
  lbTitle!: Label;
  lbName!: Label;
  level!: level_panel;
  private uid = 0;

  override initData({ bagUid = 0 }: { bagUid?: number }): void {
    this.uid = bagUid;
  }

  override initWidget(): void {
    this.addStateLister(() => this.show(), 'MsgUpdateCardBagRsp');
    this.show();
  }

  /** Who has left meanwhile has nothing more to learn here. */
  private show(): void {
    const hero = kivra.DataMgr.getDataInst('Card').getBagCardByUid(this.uid);
    if (!hero) {
      this.scheduleOnce(() => this.close(), 0);
      return;
    }
    setLevelColor(hero.lv, this.lbTitle);
    setTxtItemColor(this.lbName, { id: hero.id });
    this.level.setHero(hero);
  }
}

register(card_uplv_sys);
