/*
 * Turns a JSON description of a user interface into live trees of nodes. setData must come before
 * initData, which uses its addresses to fetch the description and the atlas file; until both
 * arrive, prefabs and pictures have nothing to look up. getUINode first creates the bare nodes,
 * then gives them components, and last runs the actions queued by afterwards. Script properties
 * can ask for further prefabs, so one build may run inside another.
 */
import { type Component, classByName, Node, OPAQUE, type Picture, type SpriteFrame } from '../../engine';
import { AtlasPictures, type Loader } from './atlas_pictures';
import { colorOf, kinds, type Site } from './component_kinds';
import type { AtlasFile, NodeDescription, Property, UiFile } from './description';
import { seekNodeByPath } from './paths';

interface Source {
  uiUrl: string;
  atlasDirUrl: string;
  atlasJsonUrl: string;
  loadFunc: Loader;
}

type Told = (ui: UiFile) => void;

/** Reads "1|2|3". */
const numbersIn = (value: unknown) =>
  String(value ?? '')
    .split('|')
    .map(each => Math.floor(Number(each)));

/** Types of values that a property can have, as the host's editor calls them. */
const VALUES: Record<string, (value: unknown) => unknown> = {
  str: value => value,
  num: Number,
  Color: value => {
    const [r, g, b, a] = numbersIn(value);
    return colorOf({ r, g, b, a });
  },
  Size: value => {
    // Parts are rounded down: "10.7|20" gives width 10 and height 20. A part that is left out
    // stays undefined.
    const [width, height] = numbersIn(value);
    return { width, height };
  },
  Vec2: value => {
    const [x, y] = numbersIn(value);
    return { x, y };
  },
};

/** Builds trees of nodes from a host's description, in place of prefabs that come with the client. */
export class UiBuilder implements Site {
  readonly pictures = new AtlasPictures();
  fontstyles: Site['fontstyles'] = {};
  prefabs: NonNullable<UiFile['prefabs']> = {};

  private source!: Source;
  private isEditor = false;
  private loading: Promise<UiFile> | undefined;
  private wirings: (() => void)[] = [];

  setData(source: Source): void {
    this.source = source;
    this.pictures.folder = source.atlasDirUrl;
    this.pictures.load = source.loadFunc;
  }

  /** Calls back once both files are there. Whoever must go on without them hears of it by `failed`. */
  initData(done: Told, isEditor = false, failed: () => void = () => {}): void {
    this.isEditor = isEditor;
    // Calls share one load, so a call after a successful load gets the same file without fetching
    // again.
    this.loading ??= this.loadFiles();
    this.loading.then(done, () => {
      // Forgetting the failed load lets the next initData fetch again; otherwise it would be
      // handed the same rejection.
      this.loading = undefined;
      failed();
    });
  }

  private async loadFiles(): Promise<UiFile> {
    const { uiUrl, atlasJsonUrl } = this.source;
    // If either file fails, this throws before any field below is set, so the earlier prefabs and
    // pictures stay in place.
    const [ui, atlas] = await Promise.all([json<UiFile>(uiUrl), json<AtlasFile>(atlasJsonUrl)]);
    this.prefabs = ui.prefabs ?? {};
    this.fontstyles = ui.fontstyles ?? {};
    this.pictures.textures = ui.textures ?? {};
    this.pictures.atlas = atlas;
    return ui;
  }

  // ---- trees

  getUINode(name: string): Node | undefined {
    // The own-key check keeps names such as "constructor" from finding something inherited.
    if (!Object.hasOwn(this.prefabs, name)) return undefined;
    const outer = this.wirings;
    // A Prefab property calls getUINode while the outer tree still gets its components. With a
    // list of its own, the inner build runs just its own actions and leaves the outer ones for
    // later.
    this.wirings = [];
    const built: [Node, NodeDescription][] = [];
    const root = this.build(this.prefabs[name], built);
    // what lies deepest is ready before what holds it
    for (const [node, { coms }] of built.reverse()) this.addComponents(node, coms);
    // By now each node of the tree has its components, so an action can look up any of them. An
    // action queued during this loop joins the same list and still runs.
    for (const wire of this.wirings) wire();
    this.wirings = outer;
    return root;
  }

  private build(description: NodeDescription, built: [Node, NodeDescription][], parent?: Node): Node {
    const { name = '', act, opa = OPAQUE, rot = 0, pos, size, sca, skew, anc, col, childs = [] } = description;
    const node = new Node(name);
    parent?.addChild(node);
    node.active = act !== 0;
    // An opacity out of range counts as fully opaque, while 0 is kept.
    node.opacity = opa >= 0 && opa <= OPAQUE ? opa : OPAQUE;
    node.rotation = rot;
    node.skew = skew;
    node.setAnchor(anc?.x ?? 0.5, anc?.y ?? 0.5);
    node.setSize(size?.w ?? 0, size?.h ?? 0);
    node.setPosition(pos?.x ?? 0, pos?.y ?? 0);
    node.setScale(sca?.x ?? 1, sca?.y ?? 1);
    if (col) node.color = colorOf(col);
    // A parent is noted before its children. Root, A, A1, B is thus walked backwards as B, A1, A,
    // root, which gives children their components first.
    built.push([node, description]);
    for (const child of childs) this.build(child, built, node);
    return node;
  }

  /** Gives a node the components of a list, and takes away those that it does not name. */
  addComponents(node: Node, list: NodeDescription['coms'] = []): void {
    // Taken before the loop, so a component that gets added on the way without being returned is
    // not destroyed at the end.
    const unnamed = new Set(node.components);
    for (const description of list) {
      const made = Object.hasOwn(kinds, description.type) && kinds[description.type](node, description, this);
      if (!made) continue;
      unnamed.delete(made);
      // A missing flag means enabled; 0 disables.
      made.enabled = description.ena === undefined || !!description.ena;
    }
    for (const component of unnamed) component.destroy();
  }

  afterwards(action: () => void): void {
    this.wirings.push(action);
  }

  seekNodeByPath(node: Node, path: unknown): Node | undefined {
    return seekNodeByPath(node, path);
  }

  // ---- scripts

  addScript(node: Node, name: string, properties: readonly Property[]): Component | undefined {
    const type = classByName(name) as (new () => Component) | undefined;
    if (this.isEditor || !type) return undefined;
    const known = node.getComponent(type);
    const script: Component & { onStart?(): void } = known ?? node.addComponent(type);
    this.setProperties(script, node, properties);
    // Runs after the properties are set, so that it can read them, and not again for a script that
    // the node already had.
    if (!known) script.onStart?.();
    return script;
  }

  private setProperties(holder: object, node: Node, properties: readonly Property[]): void {
    for (const property of properties) {
      // A value that cannot be resolved is assigned too, as undefined, and replaces a default of
      // the class.
      if (property.k) Object.assign(holder, { [property.k]: this.valueOfProperty(node, property) });
    }
  }

  private valueOfProperty(node: Node, { t, v }: Property): unknown {
    // Plain values come before the check for emptiness, so a num of 0 stays 0 instead of becoming
    // undefined.
    if (Object.hasOwn(VALUES, t)) return VALUES[t](v);
    if (!v) return undefined;
    if (t === 'Prefab') return this.getUINode(String(v));
    if (t === 'SpriteAtlas') {
      const name = String(v);
      // "ui/star" gives one picture, "ui" an object that hands out the pictures of that atlas.
      return name.includes('/') ? this.getSpriteFrameObj(name) : this.getSpriteAtlasObj(name);
    }
    if (t === 'Node') return seekNodeByPath(node, v);
    const type = classByName(t) as (new () => object) | undefined;
    // From here the type is a class name or unknown. A value that is no list is a path to the node
    // whose component is wanted. A list fills a new object of a known class, and with an unknown
    // type becomes an array whose entries each carry their own type.
    if (!Array.isArray(v)) return type && seekNodeByPath(node, v)?.getComponent(t);
    if (!type) return v.map((each: Property) => this.valueOfProperty(node, each));
    const made = new type();
    this.setProperties(made, node, v);
    return made;
  }

  // ---- pictures

  /** A picture by "atlas/name", which shows once it is there. */
  getSpriteFrameObj(texture: string): SpriteFrame | undefined {
    return this.pictures.frameOf(texture);
  }

  /** Hands out the pictures of an atlas by their names. */
  getSpriteAtlasObj(atlas: string) {
    if (!Object.hasOwn(this.pictures.atlas, atlas)) {
      console.error('UIConfig: no such atlas', atlas);
      return undefined;
    }
    return { getSpriteFrame: (name: string) => this.getSpriteFrameObj(`${atlas}/${name}`) };
  }

  addAtlasImage(fileName: string, picture: Picture): void {
    this.pictures.add(fileName, picture);
  }

  releaseAtlas(fileName: string): void {
    this.pictures.drop(fileName);
  }

  releaseAtlasAtUrl(url: string): void {
    // Keeps what stands before the first dot: "res/hero.4a.png" releases "hero". An address ending
    // in a slash gives an empty name and releases nothing.
    const [fileName] = (url.split('/').at(-1) ?? '').split('.');
    if (fileName) this.releaseAtlas(fileName);
  }
}

function json<File>(url: string): Promise<File> {
  return new Promise((resolve, reject) => {
    // An empty answer counts as an empty file, so loadFiles can read its fields.
    kivra.Http.getJson<File>({ url, succ: file => resolve(file ?? ({} as File)), fail: reject });
  });
}
