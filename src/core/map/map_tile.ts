import { Component, Sprite } from '../../engine';

/** A map that is dragged quickly passes many tiles that nobody gets to see. */
const LOAD_DELAY = 0.1;

/** One of the pictures that a map is made of: loaded when it comes into sight, given back when it has left. */
export class MapTile extends Component {
  /** Its column from the left and its row from the bottom, in pictures. */
  x = 0;
  y = 0;
  private _pic = '';
  private _isShow = false;
  private isLoading = false;
  private _sprite!: Sprite;

  initMapTile(pic: string, x: number, y: number, width: number, height: number): void {
    const { node } = this;
    this._pic = pic;
    this.x = x;
    this.y = y;
    this._sprite = node.addComponent(Sprite);
    this._sprite.sizeMode = 'custom';
    node.setSize(width, height);
    node.setPosition(x * width, y * height);
    node.active = false;
  }

  /** `atOnce` for what the player sees when the map opens. */
  setShowState(atOnce = false): void {
    this._isShow = true;
    this.node.active = true;
    if (this.isLoading || this._sprite.spriteFrame) return;
    this.isLoading = true;
    if (atOnce) this.loadPicture();
    else this.scheduleOnce(() => this.loadPicture(), LOAD_DELAY);
  }

  private loadPicture(): void {
    kivra.ResMgr.getSpriteFrame(this._pic, frame => {
      this.isLoading = false;
      if (!frame) return;
      if (this.isValid && this._isShow) this._sprite.spriteFrame = frame;
      else kivra.ResMgr.releaseWebRes(this._pic);
    });
  }

  releasePic(): void {
    this._isShow = false;
    this.node.active = false;
    if (!this._sprite?.spriteFrame) return;
    this._sprite.spriteFrame = null;
    kivra.ResMgr.releaseWebRes(this._pic);
  }

  override onDestroy(): void {
    this.releasePic();
  }
}
