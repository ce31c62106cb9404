/*
 * Shows a splash for `initSceneTime` seconds, or none when that is 0, and then puts the start
 * scene in its place.
 */
import { PICTURE_SCALE } from '../core/pictures/scale';
import { Component, load, register, type Sprite, SpriteFrame, scene } from '../engine';
import { loadStartScene } from './start';

/** A splash to start with: shows its pictures for some seconds, then gives way to the game. */
export class init extends Component {
  spBg!: Sprite;
  spTitle!: Sprite;

  override onLoad(): void {
    if (!initSceneTime) {
      this.startGame();
      return;
    }
    this.show(this.spBg, 'bg', PlatBgImgType);
    this.show(this.spTitle, 'logo', PlatImgType);
    this.scheduleOnce(() => this.startGame(), initSceneTime);
  }

  /** Pictures below 0 are switched off. */
  private show(sprite: Sprite, name: string, number: number): void {
    if (number < 0) return;
    // 0 stands for the first picture: `bg` with 0 loads `bg1.png`.
    load(`${RES_SERVER}art/loginLogo/${name}${number || 1}.png`, 'image').then(
      picture => {
        // The splash may be gone before its picture comes.
        if (sprite.isValid) sprite.spriteFrame = new SpriteFrame(picture, undefined, PICTURE_SCALE);
      },
      error => sprite.isValid && console.error(error),
    );
  }

  private startGame(): void {
    loadStartScene((error, game) => {
      // On failure the splash stays, since it is destroyed only after the game has been added.
      if (!game) {
        console.error(error);
        return;
      }
      scene.addChild(game);
      this.node.destroy();
    });
  }
}

register(init);
