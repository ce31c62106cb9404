import { Component, type Label, type Node } from '../engine';
import { nativeBridge } from '../host';

// Managers whose features are still to be built. Start-up makes them in their places in the registry; each has no
// more than start-up and the connection call, and moves into a file of its own with its feature.

export class Http {
  sendGetRequest(_url: string, _done?: (reply: unknown) => void): void {}
  addParamWithData(url: string, _data: object): string {
    return url;
  }
}
export class entity_mgr {
  /** A new instance of a reusable part; nothing happens when it cannot be loaded. */
  createUnitEntity<T extends Component = Component>(name: string, callback: (unit: T, node: Node) => void): void {
    kivra.ResMgr.loadPref(name, (_error, node) => {
      if (node) callback(node.getComponent(name) as T, node);
    });
  }
}

export class sdk_mgr {
  init(): void {}

  callNativeMethod(funcName: string, param?: string): unknown {
    return nativeBridge()?.[funcName]?.(param) ?? null;
  }

  /** Whether somebody is signed in. */
  login(): boolean {
    return !!kivra.LoginMgr.account;
  }

  switchAccount(): void {}
  logout(): void {}
  reportRoleData(): void {}
  reportRoleLevelUp(): void {}
}

export class login_mgr {
  account: string | null = null;
  authorInfo: object | null = null;
  selectServer: object | null = null;
  clearAccount = true;

  requestGameToken(): void {}
  requestServerInfo(): void {}
  requestAllData(): void {}
  _loginOpenSocketResult(): void {}

  /** The way out when the login server or the content server cannot be reached. */
  _reReqHttpTips(): void {
    kivra.ViewMgr.showAlert({
      describe: '网络错误, 请刷新页面',
      oneButton: true,
      showBackBtn: false,
      showCloseBtn: false,
      sureCallback: () => location.reload(),
    });
  }
}

export class AnimMgr extends Component {}

export class guide_mgr extends Component {
  /** Some guide is not completed yet. */
  _openguide = false;
  initMgr(): void {}
  startGuide(): void {}
  checkGuideNow(): void {}
  checkGuide(): void {}
  resetGuide(): void {}
  endedGuide(): void {}
}

export class skill_mgr extends Component {
  removeRotateNd(): void {}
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

export class preStart_mgr extends Component {
  startLoadPre(): void {}
}
