import { register } from '../../../engine';
import { view_base } from '../../view_base';

/** Tells how an account comes to be: with the first sign-in, so the way leads back there. */
export class login_register_pop extends view_base {
  didClickBack(): void {
    this.close();
    kivra.ViewMgr.showUI('login_account_pop');
  }

  override touchMask(): void {
    this.didClickBack();
  }
}

register(login_register_pop);
