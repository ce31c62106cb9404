import type { Action } from './actions';
import type { Component } from './component';
import { engine } from './engine';
import type { Edges } from './geometry';
import { type ComponentClass, classByName } from './registry';
import { Change, Shape } from './shape';

type Search = string | number;
export type Clipping = boolean | 'ellipse' | 'hole';

/** A place in the scene tree, with the components that give it a look and a behaviour. */
export class Node extends Shape {
  /** Further marks to find a node by; nothing in the engine reads them. */
  _nickName?: Search;
  _tag?: Search;
  _idx?: number;

  /** False as soon as it is marked for destruction. */
  isValid = true;
  /** In the running scene, with every node above it active. */
  activeInHierarchy = false;
  /** Whether a touch that hits it is kept from what lies beneath. */
  swallowsTouches = true;
  readonly components: Component[] = [];
  /** What comes and goes in it leaves the drawing of all else as it is. Set before it is shown; each such node has its price. */
  apart = false;
  /** Bits of `Change` since the last drawing. */
  changes = 0;
  /** Whatever the renderer keeps about this node. */
  drawing: unknown;

  private owner: Node | null = null;
  private readonly list: Node[] = [];
  private unsorted = false;
  private arrival = 0;
  private arrivals = 0;
  private shown = true;
  private z = 0;
  private clip: Clipping = false;
  private faded: Edges = [0, 0, 0, 0];

  constructor(public name = '') {
    super();
  }

  mark(change: number): void {
    if (!this.changes) engine.changed.push(this);
    this.changes |= change;
  }

  /**
   * Children show and take touches only inside this node's rectangle; with "ellipse" they show only in the one in it,
   * with "hole" they do only outside of the rectangle.
   */
  get clips(): Clipping {
    return this.clip;
  }
  set clips(clip: Clipping) {
    if (clip === this.clip) return;
    this.clip = clip;
    this.mark(Change.content);
  }

  /** How far from its edges a node that clips lets its children fade. */
  get fades(): Edges {
    return this.faded;
  }
  set fades(fades: Edges) {
    if (fades.every((length, edge) => length === this.faded[edge])) return;
    this.faded = fades;
    this.mark(Change.content);
  }

  // ---- tree

  get parent(): Node | null {
    return this.owner;
  }
  set parent(parent: Node | null) {
    if (parent) parent.addChild(this);
    else this.leave();
  }

  /** Sorted by `zIndex`, ties by arrival. */
  get children(): readonly Node[] {
    if (this.unsorted) this.sort();
    return this.list;
  }

  get zIndex(): number {
    return this.z;
  }
  set zIndex(z: number) {
    if (z === this.z) return;
    this.z = z;
    this.owner?.reorder();
  }

  addChild(child: Node, zIndex?: number): void {
    if (child === this || child.isAbove(this)) throw new Error(`"${child.name}" cannot stand below itself`);
    if (zIndex !== undefined) child.zIndex = zIndex;
    if (child.owner === this) return;
    child.leave();
    const last = this.list.at(-1);
    this.unsorted ||= !!last && child.z < last.z;
    this.list.push(child);
    child.owner = this;
    child.arrival = ++this.arrivals;
    this.mark(Change.children);
    if (this.activeInHierarchy && child.shown) child.wake();
    this.emit('child-added', child);
  }

  removeChild(child: Node): void {
    if (child.owner === this) child.leave();
  }

  destroyAllChildren(): void {
    for (const child of [...this.list]) child.destroy();
  }

  /** Whether `node` stands somewhere below this one. */
  isAbove(node: Node): boolean {
    for (let each = node.owner; each; each = each.owner) if (each === this) return true;
    return false;
  }

  /** Depth first, this node first, down to `depth` levels below it. */
  seek(fits: (node: Node) => boolean, depth = Number.POSITIVE_INFINITY): Node | null {
    if (fits(this)) return this;
    if (depth <= 0) return null;
    for (const child of this.children) {
      const found = child.seek(fits, depth - 1);
      if (found) return found;
    }
    return null;
  }

  /** By name or nickname; a number finds the same text. */
  find(name: Search, depth?: number): Node | null {
    const text = String(name);
    return this.seek(node => node.name === text || (node._nickName ?? '').toString() === text, depth);
  }

  private leave(): void {
    const { owner } = this;
    if (!owner) return;
    if (this.activeInHierarchy) this.sleep();
    owner.list.splice(owner.list.indexOf(this), 1);
    this.owner = null;
    owner.mark(Change.children);
    owner.emit('child-removed', this);
  }

  /** Figures that walk change their `zIndex` in every frame, and seldom pass each other. */
  private reorder(): void {
    const { list } = this;
    if (list.every((child, i) => !i || Node.compare(list[i - 1], child) < 0)) return;
    this.unsorted = true;
    this.mark(Change.children);
    this.emit('child-reorder');
  }

  private sort(): void {
    this.unsorted = false;
    this.list.sort(Node.compare);
  }

  private static compare(a: Node, b: Node): number {
    return a.z - b.z || a.arrival - b.arrival;
  }

  // ---- life

  get active(): boolean {
    return this.shown;
  }
  set active(on: boolean) {
    if (on === this.shown) return;
    this.shown = on;
    this.mark(Change.look);
    if (on && this.owner?.activeInHierarchy) this.wake();
    else if (!on && this.activeInHierarchy) this.sleep();
    this.emit('active-changed');
  }

  /** Makes this node the top of the running scene. */
  becomeScene(): void {
    this.wake();
  }

  /** Inactive and `onDisable` now, `onDestroy` at the end of the frame, also where it never was active. */
  destroy(): void {
    if (!this.isValid) return;
    this.invalidate();
    this.active = false;
    engine.bury(this);
  }

  /** The last step of a destruction. Called by the engine. */
  end(): void {
    this.leave();
    this.tearDown();
  }

  private invalidate(): void {
    this.isValid = false;
    for (const child of this.list) child.invalidate();
  }

  private tearDown(): void {
    for (const component of [...this.components]) {
      component.isValid = false;
      component.end();
    }
    for (const child of [...this.list]) child.tearDown();
    engine.actions.stop(this);
    this.silence();
    this.mark(Change.children);
  }

  private wake(): void {
    const components: Component[] = [];
    this.rise(components);
    for (const component of components) if (component.node.activeInHierarchy) component.load();
    for (const component of components) component.follow();
  }

  private rise(components: Component[]): void {
    this.activeInHierarchy = true;
    components.push(...this.components);
    for (const child of this.children) if (child.shown && !child.activeInHierarchy) child.rise(components);
  }

  private sleep(): void {
    const components: Component[] = [];
    this.sink(components);
    for (const component of components) component.follow();
  }

  private sink(components: Component[]): void {
    this.activeInHierarchy = false;
    components.push(...this.components);
    for (const child of this.children) if (child.activeInHierarchy) child.sink(components);
  }

  // ---- components

  addComponent<T extends Component>(type: new () => T): T;
  addComponent(name: string): Component;
  addComponent(type: (new () => Component) | string): Component {
    const make = (typeof type === 'string' ? classByName(type) : type) as (new () => Component) | undefined;
    if (!make) throw new Error(`no component of the name "${type}"`);
    const component = new make();
    component.node = this;
    this.components.push(component);
    if (this.activeInHierarchy) {
      component.load();
      component.follow();
    }
    return component;
  }

  getComponent<T extends Component>(type: ComponentClass<T>): T | null;
  getComponent(name: string): Component | null;
  getComponent(type: ComponentClass | string): Component | null {
    return this.components.find(each => isA(each, type)) ?? null;
  }

  /** All below and on this node, depth first. */
  getComponentsInChildren<T extends Component>(type: ComponentClass<T>): T[] {
    const own = this.components.filter(each => isA(each, type)) as T[];
    return own.concat(...this.children.map(child => child.getComponentsInChildren(type)));
  }

  /** Called by a component that has ended. */
  forget(component: Component): void {
    const index = this.components.indexOf(component);
    if (index >= 0) this.components.splice(index, 1);
    this.mark(Change.content);
  }

  // ---- actions

  runAction(action: Action): Action {
    return engine.actions.run(this, action);
  }

  stopAction(action: Action): void {
    engine.actions.stop(this, action);
  }

  stopAllActions(): void {
    engine.actions.stop(this);
  }

  pauseAllActions(): void {
    engine.actions.pause(this);
  }

  resumeAllActions(): void {
    engine.actions.resume(this);
  }
}

function isA(component: Component, type: ComponentClass | string): boolean {
  if (typeof type !== 'string') return component instanceof type;
  for (let each = component.constructor; each?.name; each = Object.getPrototypeOf(each)) {
    if (each.name === type) return true;
  }
  return false;
}
