/*
 * Fills a gallery card from a row of the horse table and opens the horse's details on a click.
 */
import type { HorseRow } from '../../../../content/tables/war/trials.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { setTxtItemColor } from '../../../helpers/texts/colors';

/** A horse of the gallery. */
export class city_book2_unit extends BaseComponent {
  spHorse!: Sprite;
  vexaSprite!: Sprite;
  txtName!: Label;
  /** The player has one. */
  ndHave!: Node;
  /**
   * Kept from the row's show, which is both the sign to list the horse and the id of its mount.
   */
  private mount = 0;

  initData(_index: number, { name, quality = 1, model, show = 0 }: HorseRow): void {
    this.mount = show;
    this.autoSetSprite(this.spHorse, `art/horse/${model}`);
    this.vexaSprite.spriteFrame = frameByName(`horse-mat-${quality}`);
    setTxtItemColor(this.txtName, { name, quality });
    // Without a mount bag the seal is hidden.
    this.ndHave.active = !!kivra.NewStore.getData('bagInfo').mountBag?.some(({ id }) => id === show);
  }

  didClickDetail(): void {
    // Shown as a fresh mount at level 1, even if the player's own is further on.
    const item = { id: this.mount, rank: 0, star: 0, refine: 0, lv: 1 };
    kivra.ViewMgr.showUI('card_horseInfo_sys', null, 0, { item });
  }
}

register(city_book2_unit);
