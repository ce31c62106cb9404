import { register, Sprite } from '../../engine';

/** A sprite whose picture on the content server is named by two texts. */
export class NetSprite extends Sprite {
  static override readonly copied = [...Sprite.copied, 'iconpath', 'iconid'];

  iconpath = '';
  iconid = '';
  private path: string | undefined;

  override onLoad(): void {
    if (!this.iconpath || !this.iconid) return;
    const path = this.iconpath + this.iconid;
    kivra.ResMgr.getSpriteFrameFromNet(path, (_error, frame) => {
      if (!frame) return;
      if (!this.isValid) {
        kivra.ResMgr.releaseWebRes(`${path}.png`);
        return;
      }
      this.path = path;
      this.spriteFrame = frame;
    });
  }

  override onDestroy(): void {
    if (this.path) kivra.ResMgr.releaseWebRes(`${this.path}.png`);
  }
}

register(NetSprite);
