import { Button, type Color, Sprite, type SpriteFrame, tintTo, WHITE } from '../../engine';
import { Config } from '../../tables/config';
import { type ShownPicture, showPicture } from '../pictures/shown_picture';
import type { SpriteFrameList as StatusSprite } from '../pictures/sprite_list';

/** A button that changes its pictures: by what a press does to it, by a status, and by its function. */
export abstract class DressedButton extends Button {
  static override readonly copied = [
    ...Button.copied,
    'transition',
    'normalColor',
    'pressedColor',
    'normalSprite',
    'pressedSprite',
    'btnId',
    'addBgSprite',
    'statusSprite',
    'status',
  ];

  /** What a press changes; `zoom` belongs to "scale". */
  transition: 'none' | 'color' | 'sprite' | 'scale' = 'scale';
  normalColor: Color = WHITE;
  pressedColor: Color = WHITE;
  normalSprite: SpriteFrame | null = null;
  pressedSprite: SpriteFrame | null = null;

  /** Row of `buttonsort`; 0: none. */
  btnId = 0;
  /** Shows the icon of the function. */
  addBgSprite = false;

  private looks: readonly StatusSprite[] = [];
  private look = 0;
  private icon: ShownPicture | undefined;

  override onLoad(): void {
    if (this.addBgSprite) this.loadIcon();
    this.setStatusSprite(this.look);
  }

  override onDestroy(): void {
    this.icon?.giveBack();
  }

  /** Frames of the button (entry 0) and of its children (entries 1 and on), one for each status. */
  get statusSprite(): readonly StatusSprite[] {
    return this.looks;
  }
  set statusSprite(looks: readonly StatusSprite[]) {
    this.looks = looks;
    this.setStatusSprite(this.look);
  }

  get status(): number {
    return this.look;
  }
  set status(status: number) {
    this.look = Number(status) || 0;
    this.setStatusSprite(this.look);
  }

  /** Where a status has no frame, the last one stays. */
  setStatusSprite(status: number): void {
    if (!this.looks.length || !this.node) return;
    const nodes = [this.node, ...this.node.children];
    this.looks.forEach(({ sprite: frames }, place) => {
      const sprite = nodes[place]?.getComponent(Sprite);
      const frame = frames[Math.floor(status)];
      if (sprite && frame) sprite.spriteFrame = frame;
    });
  }

  protected override showPress(isPressed: boolean): void {
    const { node, transition, duration } = this;
    if (transition === 'scale') super.showPress(isPressed);
    if (transition === 'color') node.runAction(tintTo(duration, isPressed ? this.pressedColor : this.normalColor));
    const sprite = transition === 'sprite' && node.getComponent(Sprite);
    if (sprite) sprite.spriteFrame = isPressed ? this.pressedSprite : this.normalSprite;
  }

  private loadIcon(): void {
    const sprite = this.node.getComponent(Sprite);
    const icon = Config('buttonsort')?.[this.btnId]?.icon;
    if (!sprite || !icon) return;
    const path = `art/buttonicon/${icon}`;
    kivra.ResMgr.getSpriteFrameFromNet(path, (_error, frame) => {
      if (!frame) return;
      if (sprite.isValid) this.icon = showPicture(sprite, path, frame);
      else kivra.ResMgr.releaseWebRes(`${path}.png`);
    });
  }
}
