import { Component } from './engine';
import type { login_sys } from './view/login/login_sys';

/** The way into the game and back to the login screen. */
export abstract class LoginCycle extends Component {
  _loginJs!: login_sys;

  /** Raised by a full reset: what an earlier login started must stop then. */
  loginGeneration = 0;

  /** Binds a continuation to the present login: after a full reset it does nothing any more. */
  thisLogin<Arguments extends unknown[]>(call: (...values: Arguments) => void): (...values: Arguments) => void {
    const generation = this.loginGeneration;
    return (...values) => {
      if (generation === this.loginGeneration) call(...values);
    };
  }

  enterGame(): void {}
  loadFinish(): void {}
  reconnect(): void {}
  showReconnect(_waiting?: boolean): void {}
  hideReconnect(): void {}
  checkClientVer(): void {}
  /** Presses the login screen's enter button. */
  pressEnter(): void {}
}
