import { Component } from '../engine';

// Managers whose features are still to be built. Start-up makes them in their places in the registry; each has no
// more than start-up and the connection call, and moves into a file of its own with its feature.

export class guide_mgr extends Component {
  /** Some guide is not completed yet. */
  _openguide = false;
  initMgr(): void {}
  startGuide(): void {}
  pauseGuide(): void {}
  restartGuide(): void {}
  checkGuideNow(): void {}
  checkGuide(): void {}
  resetGuide(): void {}
  endedGuide(): void {}
}
