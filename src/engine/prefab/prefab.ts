import { SpriteFrame } from '../assets/picture';
import type { Component } from '../component';
import type { Node } from '../node';
import { Builder } from './build';
import { type Children, type ComponentType, type Element, flatten } from './element';
import { type Members, membersOf } from './reference';

/** A screen or a reusable part: its script's class and the description of its nodes, written once, built many times. */
export class Prefab<T extends Component = Component> {
  private root: Element | undefined;
  private pictures: readonly string[] | undefined;

  constructor(
    readonly script: ComponentType<T>,
    private readonly describe: (members: Members<T>) => Children,
  ) {}

  /** The name of its script; the root node has it too. */
  get name(): string {
    return this.script.name;
  }

  get element(): Element {
    this.root ??= this.read();
    return this.root;
  }

  /** Names of all pictures that it and the prefabs inside it show from the start. */
  get frames(): readonly string[] {
    this.pictures ??= this.findFrames();
    return this.pictures;
  }

  private findFrames(): string[] {
    const names = new Set<string>();
    const visit = ({ props, children }: Element) => {
      if (typeof props.frame === 'string') names.add(props.frame);
      Object.values(props).forEach(collect);
      children.forEach(visit);
    };
    const collect = (part: unknown) => {
      if (part instanceof Prefab) for (const frame of part.frames) names.add(frame);
      else if (part instanceof SpriteFrame) names.add(part.name);
      else if (isPlain(part)) Object.values(part).forEach(collect);
    };
    visit(this.element);
    return [...names];
  }

  /** A new detached tree: constructors have run and references are bound, nothing else has happened. */
  instantiate(): Node {
    return new Builder().buildPrefab(this.element, this.script);
  }

  private read(): Element {
    const [root, ...more] = flatten(this.describe(membersOf<T>()));
    if (!root || more.length) throw new Error(`prefab ${this.name} needs one root element`);
    return root;
  }
}

/** A list or a record, as settings hold them. */
function isPlain(value: unknown): value is object {
  return Array.isArray(value) || (!!value && Object.getPrototypeOf(value) === Object.prototype);
}

/** Describes the nodes of a script; `members` stands for the script's public members, to bind and to call. */
export function prefab<T extends Component>(
  script: ComponentType<T>,
  describe: (members: Members<T>) => Children,
): Prefab<T> {
  return new Prefab(script, describe);
}
