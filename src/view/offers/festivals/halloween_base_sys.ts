import { frameByName, register, Sprite } from '../../../engine';
import { weekend_hack_sys } from '../activities/weekend_hack_sys';

/** Its name stands a little higher over the boats. */
const BOATS = { look: 3, rise: 8 };

/** The screen of a festival: all have the same pages, and each a look of its own. */
export class halloween_base_sys extends weekend_hack_sys {
  spTitle!: Sprite;
  spHeads!: Sprite[];
  spGround!: Sprite;
  spTile!: Sprite;
  private look = 1;

  override initData(data: { btnId?: number | null; page?: number; showType?: number } = {}): void {
    super.initData(data);
    this.look = data.showType ?? 1;
  }

  override initWidget(): void {
    super.initWidget();
    const { look } = this;
    this.autoSetSprite(this.spTitle, `art/actbg/title_name_${look}`);
    if (look === BOATS.look) this.spTitle.node.y += BOATS.rise;
    for (const head of this.spHeads) this.autoSetSprite(head, `art/scene/festival-head-${look}`);
    this.spGround.spriteFrame = frameByName(`festival-ground-${look}`);
    this.spTile.spriteFrame = frameByName(`festival-tile-${look}`);
    for (const arrow of [this.strip.ndBack, this.strip.ndOn]) {
      (arrow.getComponent(Sprite) as Sprite).spriteFrame = frameByName(`strip-more-festival-${look}`);
    }
  }
}

register(halloween_base_sys);
