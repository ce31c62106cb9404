import type { Component } from '../component';
import { engine } from '../engine';

/** A component's method as a plain function that still knows both: a copy of the component gets its own. */
export interface Deed {
  (...args: unknown[]): void;
  readonly target: Component;
  readonly method: string;
}

export function deed(target: Component, method: string): Deed {
  // looked up at the call: a subclass or a set-up step may have replaced it
  const act = (...args: unknown[]) => {
    engine.attempt(
      () => (target as unknown as Record<string, Deed>)[method](...args),
      `${target.constructor.name}.${method}`,
    );
  };
  return Object.assign(act, { target, method });
}

export function isDeed(value: unknown): value is Deed {
  return typeof value === 'function' && 'target' in value && 'method' in value;
}
