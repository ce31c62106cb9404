import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, register, type Sprite } from '../../../engine';
import { Config } from '../../../tables/config';

/** A painting of the terrace on its easel, in the colour of its quality. */
export class painting_stand extends BaseComponent {
  spEasel!: Sprite;
  spPainting!: Sprite;

  /** A row of `tongque`. */
  setKind(id: number): void {
    this.spEasel.spriteFrame = frameByName(`easel-${Config('tongque')?.[id]?.quality}`);
    this.autoSetSprite(this.spPainting, `art/scene/painting-${id}`);
  }
}

register(painting_stand);
