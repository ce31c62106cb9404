/*
 * Keeps one node for each open view under the view's name. init must come first, because showUI
 * attaches what it loads below the layer given there. A view counts as open once its load has
 * called back, and closeUI destroys its node and forgets it.
 */
import type { Component, Node } from '../engine';
import type { common_alert6_pop } from '../view/common/common_alert6_pop';

export interface AlertOptions {
  title?: string;
  describe?: string;
  oneButton?: boolean;
  showBackBtn?: boolean;
  showCloseBtn?: boolean;
  sureText?: string;
  cancelText?: string;
  sureCallback?: () => void;
  cancelCallback?: () => void;
}

/** Opens and closes views by name. */
export class view_mgr {
  private _layer!: Node;
  private readonly _views = new Map<string, Node>();

  init(layer: Node): void {
    this._layer = layer;
  }

  /** Opens a view above the others, or hands over the open one. */
  showUI<T extends Component>(name: string, callback?: (view: T, node: Node) => void): void {
    const open = this._views.get(name);
    if (open) {
      callback?.(open.getComponent(name) as T, open);
      return;
    }
    kivra.ResMgr.loadPref(name, (error, node) => {
      if (!node) {
        console.error('showUI ERROR: ', name, error);
        return;
      }
      // Noted before the callback runs, so the callback can already close the view by name.
      this._views.set(name, node);
      this._layer.find('pop_view')?.addChild(node);
      callback?.(node.getComponent(name) as T, node);
    });
  }

  closeUI(name: string): boolean {
    const node = this._views.get(name);
    node?.destroy();
    // False when no such view was open.
    return this._views.delete(name);
  }

  showAlert(options: AlertOptions): void {
    // An alert that is already open is reused and takes the new options.
    this.showUI<common_alert6_pop>('common_alert6_pop', alert => alert.setOptions(options));
  }

  cleanAllBroadcast(): void {}
}
