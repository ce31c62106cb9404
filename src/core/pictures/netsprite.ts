/*
 * Asks for the picture once, on loading, and holds it until the sprite is destroyed.
 */
import { register, Sprite } from '../../engine';
import { type ShownPicture, showPicture } from './shown_picture';

/** A sprite whose picture on the content server is named by two texts. */
export class NetSprite extends Sprite {
  static override readonly copied = [...Sprite.copied, 'iconpath', 'iconid'];

  iconpath = '';
  iconid = '';
  private picture: ShownPicture | undefined;

  override onLoad(): void {
    if (!this.iconpath || !this.iconid) return;
    const path = this.iconpath + this.iconid;
    kivra.ResMgr.getSpriteFrameFromNet(path, (_error, frame) => {
      if (!frame) return;
      // The answer can come after onDestroy has run; the picture is then released here, as nothing
      // else would give it back.
      if (this.isValid) this.picture = showPicture(this, path, frame);
      else kivra.ResMgr.releaseWebRes(`${path}.png`);
    });
  }

  override onDestroy(): void {
    this.picture?.giveBack();
  }
}

register(NetSprite);
