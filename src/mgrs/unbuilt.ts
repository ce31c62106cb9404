import { Component, type Node } from '../engine';

// Managers whose features are still to be built. Start-up makes them in their places in the registry; each has no
// more than start-up and the connection call, and moves into a file of its own with its feature.

export class entity_mgr {
  /** A new instance of a reusable part; nothing happens when it cannot be loaded. */
  createUnitEntity<T extends Component = Component>(name: string, callback: (unit: T, node: Node) => void): void {
    kivra.ResMgr.loadPref(name, (_error, node) => {
      if (node) callback(node.getComponent(name) as T, node);
    });
  }
}

export class AnimMgr extends Component {}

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

export class skill_mgr extends Component {
  removeRotateNd(): void {}
  showFightEnd(): void {}
}
export class combat_mgr extends Component {}

export class sound_mgr extends Component {
  _resRoot = '';
  playMusicByPath(_id: number): void {}
  setAllMusicMute(): void {}
  resumeAllMusic(): void {}
  cleanBgAudio(): void {}
  cleanAllEffectMusic(): void {}
}
