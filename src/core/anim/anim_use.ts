import { Component, register } from '../../engine';

/** Holds an animation as long as its node lives. */
export class AnimUse extends Component {
  path = '';
  /** Called once, when the node has gone. */
  onEnd: (() => void) | undefined;

  override onDestroy(): void {
    kivra.ResMgr.releaseAnima(this.path);
    this.onEnd?.();
  }
}

register(AnimUse);
