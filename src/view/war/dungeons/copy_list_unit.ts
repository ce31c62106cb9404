import type { LimitedtimeactiveRow } from '../../../../content/tables/main/stage.rows';
import { BaseComponent } from '../../../core/component/base_component';
import type { RedPoint } from '../../../core/component/redpoint';
import { type Label, register, type Sprite } from '../../../engine';
import { openFunction } from '../../../helpers/ways/functions';

interface Dungeon {
  cfgInfo: LimitedtimeactiveRow;
  /** Opens at once. */
  select?: boolean;
}

/** The badge of a function tells its tries under ten times its number. */
const TRIES = 10;

/** A kind of dungeon. */
export class copy_list_unit extends BaseComponent {
  spPic!: Sprite;
  txtName!: Label;
  txtTime!: Label;
  rpCount!: RedPoint;
  /** Something is to be done there now. */
  rpShine!: RedPoint;
  private button = 0;

  initData(_index: number, dungeon: Dungeon): void {
    const { des = '', des1 = '', pic = '', button = 0 } = dungeon.cfgInfo;
    this.button = button;
    this.txtName.string = des;
    this.txtTime.string = des1;
    this.autoSetSprite(this.spPic, `uibg/${pic}`);
    this.rpCount.setRPKey(button * TRIES);
    this.rpShine.setRPKey(button);
    if (!dungeon.select) return;
    // a row that comes into sight again is drawn anew
    dungeon.select = false;
    this.didClickEnter();
  }

  didClickEnter(): void {
    if (this.button) openFunction(this.button);
  }
}

register(copy_list_unit);
