import type { Component } from '../component';
import type { Clipping, Node } from '../node';
import type { Align } from '../widgets/align';
import type { Slot, Source } from './reference';

/** A part of a prefab as plain description: no node exists yet. */
export interface Element {
  readonly type: string | ComponentType;
  readonly props: Readonly<Record<string, unknown>>;
  readonly children: readonly Element[];
}

export type ComponentType<T extends Component = Component> = new () => T;
export type Children = Element | false | null | undefined | readonly Children[];

/** What every element understands; sizes and places in units, y up, from the parent's anchor. */
export interface NodeProps
  extends Partial<Pick<Align, 'left' | 'right' | 'top' | 'bottom' | 'centerX' | 'centerY' | 'grows'>> {
  /** Binds the node itself. */
  node?: Slot<Node>;
  name?: string;
  nick?: string | number;
  tag?: string | number;
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  anchor?: number | readonly [number, number];
  scale?: number | readonly [number, number];
  rotation?: number;
  opacity?: number;
  color?: string | number;
  z?: number;
  active?: boolean;
  /** Children show and take touches only inside. */
  clips?: Clipping;
  /** False: a touch also reaches what lies beneath. */
  swallow?: boolean;
  /** See `Node.apart`. */
  apart?: boolean;
  /** Name of a picture in an atlas: the node gets a sprite that shows it. */
  frame?: string;
}

/** What has room for others inside: a piece that does not say so takes none. */
export interface Holder {
  children?: Children;
}

/** A value, a reference to one, or a list of references. */
type Setting<V> = V | Source<V> | (V extends readonly (infer Item)[] ? readonly Source<Item>[] : never);

/** Public fields of a component. */
export type Settings<T> = { [K in Exclude<keyof T, keyof Component>]?: Setting<T[K]> } & { bind?: Slot<T> };

export type WidgetProps<T> = NodeProps & Settings<T>;

/** Flattens what JSX leaves as children: lists in lists, and the gaps of conditions. */
export function flatten(children: Children): Element[] {
  if (!children) return [];
  return Array.isArray(children) ? children.flatMap(flatten) : [children as Element];
}

/** Puts a component onto the node it stands in, where its class cannot be a tag: tags in small letters are widgets. */
export function use<T extends Component>(type: ComponentType<T>, settings: Settings<T> = {}): Element {
  return { type, props: settings, children: [] };
}

/** Gives a member of the prefab's script its first value. */
export function set<T>(slot: Slot<T>, value: T): Element {
  return { type: 'set', props: { slot, value }, children: [] };
}
