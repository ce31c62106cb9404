import { Component } from '../../engine';

/** Keeps the pictures of a view alive as long as its nodes, or a copy of them, exist. */
export class held_pictures extends Component {
  static override readonly copied = ['addresses'];
  private held: readonly string[] = [];

  get addresses(): readonly string[] {
    return this.held;
  }
  set addresses(addresses: readonly string[]) {
    for (const address of addresses) kivra.CountMgr.add('Res', address);
    this.held = addresses;
  }

  override onDestroy(): void {
    kivra.ResMgr.release(this.held);
  }
}
