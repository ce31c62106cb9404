import { Component, type Node } from '../engine';
import type { DataOf, Named, Plain, ScriptOf } from '../global/view_names';
import { view_base } from './view_base';

/** Gets the page once it is shown, or nothing when it cannot be: the player knows, and the page before it stays. */
type Done<Name extends string> = (page: ScriptOf<Name> | null) => void;

/** Shows views as pages of the one around it, one at a time, on its node. The last choice always wins. */
export class PageSwitch extends Component {
  private shown: Node | undefined;
  private loading: { name: string; host: view_base; id: number } | undefined;

  /** The root node of the page that is shown. */
  get page(): Node | null {
    return this.shown?.isValid ? this.shown : null;
  }

  /** A page that another one overtakes is never heard of again. */
  show<Name extends string>(name: Plain<Name>): void;
  show<Name extends string>(name: Named<Name>, openData: DataOf<Name>, done?: Done<Name>): void;
  show(name: string, openData?: unknown, done?: Done<string>): void {
    this.cancel();
    kivra.ViewMgr.showMaskBtn(name);
    const arrived = (view: Component, node: Node) => {
      this.page?.destroy();
      this.shown = node;
      done?.(view);
    };
    // touches are let in again before the page's own code runs: a fault in there must not stop the whole game
    const loaded = (error: unknown) => {
      this.cancel();
      if (error) done?.(null);
    };
    const { host } = this;
    this.loading = { name, host, id: host.addUI(name, arrived, 0, this.node, undefined, openData, loaded) };
  }

  /** Gives up the page that still loads. */
  cancel(): void {
    const { loading } = this;
    if (!loading) return;
    this.loading = undefined;
    loading.host.endAddUI([loading.id]);
    kivra.ViewMgr.hideMaskBtn(loading.name);
  }

  override onDestroy(): void {
    this.cancel();
  }

  private get host(): view_base {
    let node: Node | null = this.node;
    while (node && !node.getComponent(view_base)) node = node.parent;
    return node?.getComponent(view_base) as view_base;
  }
}
