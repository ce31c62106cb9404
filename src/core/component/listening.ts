/*
 * Ties store subscriptions to the life of a component: `addStateLister` keeps each handle it gets,
 * `followState` goes through it, and `onDestroy` gives the kept handles back to the store.
 */
import type { Replies } from '../../../content/made/messages';
import { Component } from '../../engine';
import type { Event } from '../../global/events';
import type { ListenerHandle } from '../../newStore';

type Listener = Parameters<typeof kivra.NewStore.addStateLister>[0];

/** Hears messages of the server and events of the client for as long as it lives. */
export abstract class Listening extends Component {
  private _listenerList: ListenerHandle[] = [];

  /**
   * For a name in `Replies` the listener's message is typed by that name; other events fall to the
   * next signature.
   */
  addStateLister<K extends keyof Replies>(listener: (message: Replies[K]) => void, name: K): ListenerHandle;
  addStateLister(listener: Listener, name: Event): ListenerHandle;
  addStateLister(listener: Listener, name: Event): ListenerHandle {
    const handle = kivra.NewStore.addStateLister(listener, name);
    this._listenerList.push(handle);
    return handle;
  }

  /** Hears several messages in the same way. */
  followState(listener: Listener, ...names: readonly Event[]): void {
    for (const name of names) this.addStateLister(listener, name);
  }

  removeStateLister(handle: ListenerHandle): void {
    kivra.NewStore.removeStateLister(handle);
  }

  removeAllListener(): void {
    for (const handle of this._listenerList) kivra.NewStore.removeStateLister(handle);
    // A second call then finds nothing left to remove.
    this._listenerList = [];
  }

  /**
   * A subclass with its own `onDestroy` must call this one too, or its listeners stay in the
   * store.
   */
  override onDestroy(): void {
    this.removeAllListener();
  }
}
