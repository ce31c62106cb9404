import type { Replies } from '../../../content/made/messages';
import type { Event } from '../../global/events';
import type { ListenerHandle } from '../../newStore';

/**
 * Answers questions over what the store holds of the role. It lives from its first use to the next full reset, and
 * reads the store anew at every call.
 */
export abstract class DataClass {
  private readonly handles: ListenerHandle[] = [];

  /** Runs once, as soon as others can find this instance: data classes ask for each other. */
  created(): void {}

  /** The role has signed out: whatever it listened to goes on without it. */
  dropped(): void {
    for (const handle of this.handles.splice(0)) kivra.NewStore.removeStateLister(handle);
  }

  protected addStateLister<K extends keyof Replies>(listener: (message: Replies[K]) => void, name: K): void;
  protected addStateLister(listener: (argument: never) => void, name: Event): void;
  protected addStateLister(listener: (argument: never) => void, name: Event): void {
    this.handles.push(kivra.NewStore.addStateLister(listener, name));
  }
}

/** A data class that has these functions as members, too: screens and tables ask for them by name. */
export function answering<Base extends DataClass, Answers extends object>(
  base: abstract new () => Base,
  answers: Answers,
): new () => Base & Answers {
  abstract class Answering extends (base as abstract new () => DataClass) {}
  Object.assign(Answering.prototype, answers);
  return Answering as unknown as new () => Base & Answers;
}
