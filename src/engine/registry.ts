import type { Component } from './component';

// biome-ignore lint/suspicious/noExplicitAny: components are built without arguments, but a class type must say so for all
export type ComponentClass<T extends Component = Component> = abstract new (...args: any[]) => T;

const classes = new Map<string, ComponentClass>();

/** Makes a component class known by its name, so that data (tables, links, prefabs) can name it. */
export function register(...list: ComponentClass[]): void {
  for (const each of list) classes.set(each.name, each);
}

export function classByName(name: string): ComponentClass | undefined {
  return classes.get(name);
}
