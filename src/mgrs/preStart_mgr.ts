import { Component } from '../engine';

/** What the player sees next, in most cases. */
const PREFABS = ['common_uibase_sys', 'city_scene_sys', 'entity_build'];
/** Nothing loads in a frame that took longer. */
const FAST_SECONDS = 0.05;

/** Fetches some large views while the player is still looking at the first one: they open without a wait. */
export class preStart_mgr extends Component {
  private waiting: string[] | undefined;
  private isLoading = false;

  /** Only the first call of all counts. */
  startLoadPre(): void {
    this.waiting ??= [...PREFABS];
  }

  override update(dt: number): void {
    if (!this.waiting || this.isLoading || dt > FAST_SECONDS) return;
    if (!this.waiting.length) {
      this.enabled = false;
      return;
    }
    this.isLoading = true;
    kivra.ResMgr.loadPref(this.waiting.shift()!, (_error, node) => {
      node?.destroy();
      this.isLoading = false;
    });
  }
}
