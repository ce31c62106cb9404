import { Component } from '../component';
import type { Node } from '../node';
import { Change } from '../shape';

/** A component that gives its node something to see. A node shows the first of them that is enabled. */
export abstract class Visual extends Component {
  /** The node that says where it stands, for whoever has only the look in hand. */
  get _node(): Node {
    return this.node;
  }

  /** Has it drawn anew; called with the name of each watched field that gets another value. */
  changed(_field?: string): void {
    this.node?.mark(Change.content);
  }

  override onEnable(): void {
    this.changed();
  }

  override onDisable(): void {
    this.changed();
  }
}

/**
 * Gives a class fields that start with the values of `defaults` and call `changed` when they are set to another one.
 * Answers their names, for `copied`; the class declares their types.
 */
export function watched<T extends Visual>(type: { prototype: T }, defaults: Partial<T>): readonly string[] {
  for (const [name, value] of Object.entries(defaults)) {
    const slot = `_${name}`;
    Object.defineProperty(type.prototype, slot, { value, writable: true });
    Object.defineProperty(type.prototype, name, {
      get(this: Record<string, unknown>) {
        return this[slot];
      },
      set(this: Record<string, unknown> & Visual, next: unknown) {
        if (next === this[slot]) return;
        this[slot] = next;
        this.changed(name);
      },
    });
  }
  return Object.keys(defaults);
}
