/*
 * Turns a description made of elements into a detached tree of nodes, with a script component on
 * its root. Filling a node sorts its properties among the node itself, its widget and an alignment
 * component, then goes on to the children. Parts bound to a slot are written into members of the
 * script, or kept aside when only the prefab refers to them. Settings that refer to other parts
 * wait in a list until the whole tree stands, because a part may be described after the one that
 * needs it. Nothing loads meanwhile, since the tree is not in the running scene.
 */
import { frameByName } from '../assets/frames';
import { Component } from '../component';
import { Node } from '../node';
import { Align } from '../widgets/align';
import { Button } from '../widgets/button';
import { Edit } from '../widgets/edit';
import { Fill } from '../widgets/fill';
import { Label } from '../widgets/label';
import { Layout } from '../widgets/layout';
import { Mask } from '../widgets/mask';
import { RichText } from '../widgets/rich_text';
import { Scroll } from '../widgets/scroll';
import { Sprite } from '../widgets/sprite';
import { deed } from './deed';
import type { ComponentType, Element } from './element';
import { type Reference, referenceIn } from './reference';

const WIDGETS: Record<string, ComponentType | undefined> = {
  node: undefined,
  sprite: Sprite,
  label: Label,
  rich: RichText,
  button: Button,
  layout: Layout,
  mask: Mask,
  fill: Fill,
  edit: Edit,
  scroll: Scroll,
};

/**
 * These names are looked up before those of the node, so a name found in both goes to Align.
 */
const EDGES = new Set<string>(Align.copied);

type Fields = Record<string, unknown>;
type Pair = readonly [number, number];

/**
 * One number counts for both directions: a scale of 2 becomes [2, 2].
 */
const pair = (value: unknown): Pair => (typeof value === 'number' ? [value, value] : (value as Pair));

/** A piece hands on all its options; those that nobody gave keep their defaults. */
const given = (props: Readonly<Fields>) => Object.entries(props).filter(([, value]) => value !== undefined);

/** Properties of elements that belong to the node, whatever widget it carries. */
const NODE_PROPS: Record<string, (node: Node, value: never) => void> = {
  // Overwrites a name taken from a slot, while `nameAfter` only fills an empty one: a given name
  // wins in whatever order the properties come.
  name: (node, name: string) => {
    node.name = name;
  },
  nick: (node, nick: string) => {
    node._nickName = nick;
  },
  tag: (node, tag: string) => {
    node._tag = tag;
  },
  anchor: (node, anchor) => node.setAnchor(...pair(anchor)),
  scale: (node, scale) => node.setScale(...pair(scale)),
  z: (node, z: number) => {
    node.zIndex = z;
  },
  swallow: (node, swallow: boolean) => {
    node.swallowsTouches = swallow;
  },
};
for (const key of ['x', 'y', 'width', 'height', 'rotation', 'opacity', 'color', 'active', 'clips', 'apart'] as const) {
  NODE_PROPS[key] = (node, value) => {
    node[key] = value;
  };
}

/** A node without a name is called like the member that holds it, or what a tap on it does: the tutorial finds it so. */
function nameAfter(path: Reference['path'], value: unknown): void {
  const node = value instanceof Component ? value.node : value;
  // The path "rows", 2 gives "rows2"; an empty path leaves the node without a name.
  if (node instanceof Node) node.name ||= path.join('');
}

/** Makes one tree of nodes from a description. */
export class Builder {
  private script: Component | undefined;
  /** Parts that only the prefab itself refers to. */
  private readonly made = new Map<Reference, unknown>();
  /** Settings that refer to parts which may not exist yet. */
  private readonly open: [Component, string, unknown][] = [];

  /**
   * Good for one call per Builder: `made` and `open` are not emptied afterwards.
   */
  buildPrefab(root: Element, script: ComponentType): Node {
    const node = new Node();
    this.script = node.addComponent(script);
    this.fill(node, root);
    // Comes after the filling, so the root is called like its script class whatever its element
    // says.
    node.name = script.name;
    for (const [component, key, value] of this.open) {
      const part = this.resolve(value);
      if (part instanceof Node) nameAfter([key], part);
      // a button that no member holds
      if (key === 'click') nameAfter(referenceIn(value)?.path ?? [], component);
      (component as unknown as Fields)[key] = part;
    }
    return node;
  }

  private fill(node: Node, { type, props, children }: Element): void {
    const { frame, as, ...rest } = props;
    // Has to come before the widget: a `sprite` tag then finds this Sprite below and does not add
    // a second one, while a button gets it as its picture beside the Button.
    if (frame) node.addComponent(Sprite).spriteFrame = frameByName(frame as string);
    const widget = (as as ComponentType) ?? WIDGETS[type as string];
    const main = widget && (node.getComponent(widget) ?? node.addComponent(widget));
    const settings: Fields = {};
    const edges: Fields = {};
    for (const [key, value] of given(rest)) {
      if (key === 'node') this.write(value, node);
      else if (EDGES.has(key)) edges[key] = value;
      else if (NODE_PROPS[key]) NODE_PROPS[key](node, value as never);
      else settings[key] = value;
    }
    // A plain `node` has no widget, so settings that neither the node nor Align knows are dropped
    // there.
    if (main) this.set(main, settings);
    if (Object.keys(edges).length) this.set(node.addComponent(Align), edges);
    for (const child of children) this.add(node, child);
  }

  private add(parent: Node, element: Element): void {
    // Makes no node and no component; it only puts a value into a slot.
    if (element.type === 'set') {
      this.write(element.props.slot, element.props.value);
      return;
    }
    if (typeof element.type !== 'string') {
      this.set(parent.addComponent(element.type), element.props);
      return;
    }
    const node = new Node();
    this.fill(node, element);
    // Joins its parent only when filled, so its `zIndex` is already known and the parent can place
    // it at once.
    parent.addChild(node);
  }

  private set(component: Component, { bind, ...settings }: Readonly<Fields>): void {
    if (bind) this.write(bind, component);
    const fields = given(settings);
    // Copying a node takes the fields named here along, so those that are still waiting for their
    // part are listed too.
    component.bound = fields.map(([key]) => key);
    for (const [key, value] of fields) {
      // An array waits as a whole as soon as one of its members is a reference.
      if (referenceIn(value) || (Array.isArray(value) && value.some(referenceIn)))
        this.open.push([component, key, value]);
      else (component as unknown as Fields)[key] = value;
    }
  }

  private write(slot: unknown, value: unknown): void {
    const reference = referenceIn(slot) as Reference;
    if (!reference.path.length) {
      // The reference object itself is the key, so reading the part back needs the same object.
      this.made.set(reference, value);
      return;
    }
    const script = this.script as Component;
    nameAfter(reference.path, value);
    let holder = script as unknown as Fields;
    // For the path "rows", 2 the loop makes sure that `rows` is an array and steps into it, and
    // the value lands in `rows[2]`. Holders on the way that do not exist yet are made as arrays.
    const [key, ...places] = reference.path;
    let last = key;
    for (const place of places) {
      holder[last] ??= [];
      holder = holder[last] as Fields;
      last = place;
    }
    holder[last] = value;
    // Only the first key is noted, because copying an array goes through its members. The set
    // keeps `rows` from being listed once for every row.
    script.bound = [...new Set([...(script.bound ?? []), key as string])];
  }

  private resolve(value: unknown): unknown {
    if (Array.isArray(value)) return value.map(each => this.resolve(each));
    const reference = referenceIn(value);
    return reference ? this.read(reference) : value;
  }

  private read(reference: Reference): unknown {
    if (!reference.path.length) return this.made.get(reference);
    let value = this.script as unknown;
    // A member missing on the way gives undefined instead of an error.
    for (const key of reference.path) value = (value as Fields)?.[key];
    // A method is not handed out bare but as a deed, which keeps its target and the method's name:
    // a copy of the tree can then be pointed at the copied script.
    return typeof value === 'function' ? deed(this.script as Component, reference.path[0] as string) : value;
  }
}
