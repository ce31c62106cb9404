/*
 * Adds a hint and a platform balance to the inherited list of packs. The balance arrives through a
 * callback, so the window is usable before it is known.
 */
import { type Label, type Node, type RichText, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { hostPage } from '../../../mgrs/sdk/host_page';
import { recharge_sys } from './recharge_sys';

const HINT = 1001311;

/** The same as a shop of its own, with what the player has on the platform. */
export class shop_recharge_sys extends recharge_sys {
  rtHint!: RichText;
  ndStar!: Node;
  txtStar!: Label;

  override initWidget(): void {
    super.initWidget();
    this.rtHint.string = i18n(HINT);
    this.askBalance();
  }

  private askBalance(): void {
    const { VornSdk } = hostPage();
    // Without this function on the host page the corner stays hidden, and the optional call below
    // does nothing.
    this.ndStar.active = !!VornSdk?.checkStartCoin;
    VornSdk?.checkStartCoin?.({ succ: ({ count }) => this.showBalance(count), fail: () => this.showBalance(0) });
  }

  private showBalance(count: number): void {
    // The answer may come after the window is gone, when its label must no longer be touched.
    if (this.isValid) this.txtStar.string = String(count);
  }
}

register(shop_recharge_sys);
