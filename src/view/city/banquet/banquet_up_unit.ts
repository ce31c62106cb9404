/*
 * Fills a row of the picker with a hero and keeps the time left of the banquet running. A hero who
 * already sits somewhere gets the seal in place of the button. A click passes the hero's uid to
 * the opener's `clickBack`, which also closes the picker if the hero may go.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import { setLevelColor, setTxtItemColor } from '../../../helpers/texts/colors';
import type { item_cell } from '../../../kit/things/item_cell';
import type { Hero } from '../../../mgrs/data/card/hero_lists';
import { timeLeft } from './banquet_texts';

interface HeroEntry {
  cardInfo: Hero;
  /** Of the banquet. */
  endTime: number;
  /** It sits at one already. */
  isJoin: boolean;
  clickBack(uid: number): void;
}

/** A hero who may go to a banquet. */
export class banquet_up_unit extends BaseComponent {
  cell!: item_cell;
  txtName!: Label;
  txtLv!: Label;
  txtLeftTime!: Label;
  ndHaveJoin!: Node;
  ndBtnSend!: Node;
  private entry!: HeroEntry;

  initData(_index: number, entry: HeroEntry): void {
    this.entry = entry;
    const { id, lv } = entry.cardInfo;
    this.cell.setItem({ id });
    setTxtItemColor(this.txtName, { id });
    // Puts brackets around what the label holds at this point, so it has to stay after the call
    // that sets up the name.
    this.txtName.string = `【${this.txtName.string}】`;
    setLevelColor(lv, this.txtLv);
    this.ndHaveJoin.active = entry.isJoin;
    this.ndBtnSend.active = !entry.isJoin;
    this.showTime();
  }

  /**
   * Runs while the picker is open, so the player sees the banquet end before choosing. `entry`
   * must be set by then.
   */
  override update(dt: number): void {
    super.update(dt);
    this.showTime();
  }

  private showTime(): void {
    this.txtLeftTime.string = timeLeft(this.entry.endTime);
  }

  /**
   * The row doesn't check the time itself; `send` in `banquet_home_sys` does so before the
   * request.
   */
  didClickSelectItem(): void {
    this.entry.clickBack(this.entry.cardInfo.uid);
  }
}

register(banquet_up_unit);
