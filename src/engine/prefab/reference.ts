import type { Node } from '../node';

type Key = string | number;

declare const reads: unique symbol;
declare const writes: unique symbol;

/**
 * Stands for a member of a prefab's script, or for another part of the same prefab, before either exists.
 * The two marks let the compiler check both ways: what is bound must fit the member, what is read must fit its use.
 */
export interface Ref<T> {
  readonly [reads]: T;
  readonly [writes]: (value: T) => void;
}

/** What a member can be set to. */
export interface Slot<T> {
  readonly [writes]: (value: T) => void;
}

/** What a member can be used as. */
export interface Source<T> {
  readonly [reads]: T;
}

/** A list member gives a reference for each place in it. */
type Member<T> = Ref<T> & (T extends readonly (infer Item)[] ? { readonly [index: number]: Member<Item> } : unknown);

/** The public members of a script, as references. */
export type Members<T> = { readonly [K in keyof T]-?: Member<NonNullable<T[K]>> };

export class Reference {
  constructor(readonly path: readonly Key[]) {}
}

const PATH = Symbol('path');

function member(path: readonly Key[]): object {
  const reference = new Reference(path);
  return new Proxy(reference, {
    get: (target, key) => (key === PATH ? target : typeof key === 'symbol' ? undefined : member([...path, key])),
    getPrototypeOf: () => Reference.prototype,
  });
}

/** `members.lbCoin` stands for the member `lbCoin` of the script to come. */
export function membersOf<T>(): Members<T> {
  return new Proxy({}, { get: (_, key) => member([key as string]) }) as Members<T>;
}

/** A reference between parts of one prefab: `node={badge}` here, `rpNode={badge}` there. */
export function ref<T = Node>(): Ref<T> {
  return new Reference([]) as unknown as Ref<T>;
}

/** The plain reference behind a value of a prefab, or undefined when it is something else. */
export function referenceIn(value: unknown): Reference | undefined {
  if (!(value instanceof Reference)) return undefined;
  return ((value as unknown as Record<symbol, Reference | undefined>)[PATH] ?? value) as Reference;
}
