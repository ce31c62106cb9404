/** Widths of the borders that keep their size, in pixels. */
type Slices = Partial<Record<'t' | 'l' | 'r' | 'b', number>>;

/** A tree of nodes as a host page describes it. Whatever is missing is as usual. */
export interface NodeDescription {
  name?: string;
  /** 0 hides the node. */
  act?: number;
  opa?: number;
  rot?: number;
  pos?: { x: number; y: number };
  size?: { w: number; h: number };
  sca?: { x: number; y: number };
  skew?: { x: number; y: number };
  anc?: { x: number; y: number };
  col?: Rgba;
  coms?: readonly ComponentDescription[];
  childs?: readonly NodeDescription[];
}

export interface Rgba {
  r: number;
  g: number;
  b: number;
  a: number;
}

/** `type` names its kind, `ena` may switch it off; the rest belongs to the kind. */
export type ComponentDescription = { readonly type: string; readonly ena?: unknown } & Readonly<
  Record<string, unknown>
>;

/** A property of a script: its name, the type of its value, and the value. */
export interface Property {
  k: string;
  t: string;
  v: unknown;
}

type FontStyle = readonly [size: number, lineHeight: number, family: string];

export interface UiFile {
  prefabs?: Record<string, NodeDescription>;
  /** By "atlas/picture": those without an entry are not cut. */
  textures?: Record<string, Slices>;
  fontstyles?: Record<string, FontStyle>;
}

/** Where each picture lies in the file of its atlas. */
export type AtlasFile = Record<
  string,
  { fileName: string; frame: Record<string, readonly [x: number, y: number, width: number, height: number]> }
>;
