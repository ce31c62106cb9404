import { register } from '../engine';
import { Config } from '../tables/config';
import { Act } from './acts';
import { role_figure } from './role_figure';

/** The figure of a hero inside an ordinary view: it acts or stands still, and does nothing else. */
export class entity_static_player extends role_figure {
  /** Keeps size and place of its first figure. */
  isStone = false;
  private _isLoad = false;

  override onLoad(): void {
    super.onLoad();
    this._isLoad = true;
    this.addWeapon();
  }

  /** For a figure that is not shown yet. */
  setRoleData(imageId: number, animate?: boolean): void {
    this._modelId = imageId;
    this._stopRun = !animate;
    this._cardPath = this.getCardHeadPath(imageId, null, true);
  }

  setRoleImage(imageId: number, weaponId?: number | null, animate?: boolean, clip?: string): void {
    const image = Config('image')?.[imageId];
    if (!image) {
      console.warn('没有这个形象', imageId);
      return;
    }
    if (!this.isStone) this._modelId = imageId;
    this.setRolePath(image.model ?? null, weaponId, animate, clip);
  }

  /** `modelPath` is the model's name. No figure shows its weapon apart. */
  setRolePath(modelPath: string | null, _weaponId?: number | null, animate?: boolean, clip?: string): void {
    this._cardPath = modelPath;
    this._stopRun = !animate;
    this._defaultAct = clip || Act.pose;
    if (this._isLoad) this.addWeapon(true);
  }
}

register(entity_static_player);
