// biome-ignore lint/suspicious/noExplicitAny: each event has arguments of its own
export type Handler = (...args: any[]) => void;

interface Listener {
  readonly handler: Handler;
  readonly owner: object | undefined;
  readonly capture: boolean;
  gone: boolean;
}

/** Listeners by event name. One that is removed during a call is not called any more; one added then waits for the next. */
export class Listeners {
  /** Hears of a handler that fails; the others are called all the same. */
  static fail: (error: unknown, place: string) => void = error => {
    throw error;
  };

  private readonly lists = new Map<string, Listener[]>();

  has(type: string): boolean {
    return this.lists.has(type);
  }

  add(type: string, handler: Handler, owner?: object, capture = false): void {
    const list = this.lists.get(type) ?? [];
    if (list.some(each => each.handler === handler && each.owner === owner && each.capture === capture)) return;
    this.lists.set(type, [...list, { handler, owner, capture, gone: false }]);
  }

  remove(type: string, handler?: Handler, owner?: unknown, capture = false): void {
    this.drop(type, each => !handler || (each.handler === handler && each.owner === owner && each.capture === capture));
  }

  removeOwner(owner: unknown): void {
    for (const type of [...this.lists.keys()]) this.drop(type, each => each.owner === owner);
  }

  call(type: string, args: unknown[], capture = false, stopped?: () => boolean): void {
    const list = this.lists.get(type);
    if (!list) return;
    for (const each of list) {
      if (each.gone || each.capture !== capture) continue;
      try {
        each.handler.apply(each.owner, args);
      } catch (error) {
        Listeners.fail(error, `${each.owner?.constructor.name ?? 'listener'} on ${type}`);
      }
      if (stopped?.()) return;
    }
  }

  private drop(type: string, leaves: (listener: Listener) => boolean): void {
    const list = this.lists.get(type);
    if (!list) return;
    const rest = list.filter(each => !leaves(each));
    for (const each of list) each.gone ||= !rest.includes(each);
    if (rest.length) this.lists.set(type, rest);
    else this.lists.delete(type);
  }
}
