/*
 * Turns the component descriptions of a host page into engine components, through a table that
 * maps the name of a kind to its function. A kind usually reuses the component that is on the node
 * or adds one, then sets its fields from loosely typed values, with defaults for what is missing.
 * Work that needs the finished tree, such as finding the target of a button, is queued with the
 * site. Some kinds build on others: a text box paints its background as a sprite, and a scroll
 * view arranges its content as a layout.
 */
import { ScrollView } from '../../core/list/scroll_view';
import { Align, Block, Button, type Component, Edit, Label, Layout, Mask, Node, RichText, Sprite } from '../../engine';
import type { AtlasPictures } from './atlas_pictures';
import { Columns } from './columns';
import type { ComponentDescription, Property, Rgba, UiFile } from './description';
import { seekNodeByPath } from './paths';

/** What the kinds need of whoever builds the tree. */
export interface Site {
  readonly pictures: AtlasPictures;
  readonly fontstyles: NonNullable<UiFile['fontstyles']>;
  /** Does this once the whole tree stands. */
  afterwards(action: () => void): void;
  addScript(node: Node, script: string, properties: readonly Property[]): Component | undefined;
}

/** Makes the component of its kind, or sets the one that is there. */
type Kind = (node: Node, description: ComponentDescription, site: Site) => Component | undefined;

const DEFAULT_STYLE = 'default';
const FONTS = ['title', 'body', 'brush'] as const;
const OVERFLOWS = ['none', 'clamp', 'shrink', 'resize'] as const;
const ALIGNS = ['left', 'center', 'right'] as const;
const VALIGNS = ['top', 'center', 'bottom'] as const;
const SIZES = ['custom', 'auto', 'raw'] as const;
const LAYOUTS = [undefined, 'horizontal', 'vertical', 'grid'] as const;
const PRESS = { duration: 0.1, zoom: 1.2 };
const MOST_LETTERS = 20;
const KEYS = ['text', 'email', 'numeric', 'tel', 'url', 'decimal'] as const;
const RETURN_KEYS = ['enter', 'done', 'send', 'search', 'go', 'next'] as const;
/** Input flags: dots come first, then what begins with a capital; the last is a plain text. */
const [PASSWORD, PLAIN] = [0, 5];
const CAPITALS = ['none', 'none', 'words', 'sentences', 'characters', 'none'] as const;
const HINT: Rgba = { r: 127, g: 127, b: 127, a: 127 };
const ON_TOP = 999;
/** What a layout resizes. */
const [CONTAINER, CHILDREN] = [1, 2];

/**
 * Missing values and texts that are no number become 0, which is also the first index for choice.
 */
const number = (value: unknown) => Number(value) || 0;
const text = (value: unknown) => (typeof value === 'string' ? value : '');
/**
 * An index outside the list gives the first entry, so that entry has to be the sensible default.
 * For LAYOUTS it is undefined, which means no layout at all.
 */
const choice = <Value>(list: readonly Value[], value: unknown) => list[number(value)] ?? list[0];
/**
 * Packs red, green and blue into one number: 255, 127, 0 becomes 0xff7f00. Alpha is dropped, which
 * is why a text box sets the opacity of its hint separately.
 */
export const colorOf = ({ r, g, b }: Rgba) => (r << 16) | (g << 8) | b;

function component<C extends Component>(node: Node, type: new () => C): C {
  // Looking first keeps one component of a type on a node, so several descriptions can add to the
  // same one.
  return (node.getComponent(type) as C | null) ?? node.addComponent(type);
}

function styleOf({ fontstyles }: Site, name: unknown) {
  const [fontSize, lineHeight, family] = fontstyles[text(name) || DEFAULT_STYLE] ?? [];
  const font = FONTS.find(role => role === family) ?? 'body';
  // With no style found the result is empty, so spreading it leaves the component's own font
  // settings as they are.
  return fontSize ? { fontSize, lineHeight, font } : {};
}

const sprite: Kind = (node, { m, img }, { pictures }) => {
  const own = component(node, Sprite);
  own.sizeMode = choice(SIZES, m);
  pictures.find(text(img), frame => {
    // The atlas may arrive long after this call, when the component is already destroyed.
    if (own.isValid) own.spriteFrame = frame;
  });
  return own;
};

const label: Kind = (node, { str, o, v, h, font }, site) =>
  Object.assign(component(node, Label), {
    string: text(str),
    overflow: choice(OVERFLOWS, o),
    align: choice(ALIGNS, h),
    valign: choice(VALIGNS, v),
    ...styleOf(site, font),
  });

/**
 * Works on the same Label as the label kind, so the two descriptions may come in either order.
 */
const labeloutline: Kind = (node, { col, w }) => {
  const color = col ? colorOf(col as Rgba) : 0xffffff;
  return Object.assign(component(node, Label), { outline: { width: number(w), color } });
};

const richtext: Kind = (node, { str, mw, bte, h, font }, site) =>
  Object.assign(component(node, RichText), {
    string: text(str),
    maxWidth: number(mw),
    handleTouch: bte === undefined || !!bte,
    align: choice(ALIGNS, h),
    ...styleOf(site, font),
  });

const editbox: Kind = (node, description, site) => {
  const { str, ml, p, im, krt, fc, pfc, ti, sot, bgi, font, if: kind } = description;
  // A missing or negative flag has to be caught here: number() would turn a missing one into 0,
  // which is PASSWORD, and the box would show dots.
  const flag = kind === undefined || number(kind) < 0 ? PLAIN : number(kind);
  const edit = Object.assign(component(node, Edit), {
    string: text(str),
    maxLength: number(ml) || MOST_LETTERS,
    placeholder: text(p),
    keys: choice(KEYS, im),
    returnKey: choice(RETURN_KEYS, krt),
    password: flag === PASSWORD,
    capitals: choice(CAPITALS, flag),
    textColor: fc ? colorOf(fc as Rgba) : 0xffffff,
    hintColor: colorOf((pfc as Rgba) ?? HINT),
    hintOpacity: ((pfc as Rgba) ?? HINT).a,
    tabIndex: number(ti),
    fontSize: styleOf(site, font).fontSize ?? 28,
  });
  if (sot) node.zIndex = ON_TOP;
  if (bgi) showBehind(node, text(bgi), site);
  return edit;
};

/** The background of a text box, which pictures below it show as well. */
function showBehind(node: Node, img: string, site: Site): void {
  sprite(node, { type: 'sprite', img }, site);
  for (const child of node.children) {
    // Direct children without a Sprite are left alone. The others are stretched over the box and
    // get the same picture.
    if (!child.getComponent(Sprite)) continue;
    child.setSize(node.width, node.height);
    sprite(child, { type: 'sprite', img }, site);
  }
}

interface Handler {
  nd?: string;
  js: string;
  call: string;
}

/** Calls methods of components that the host names: nothing but what a registered script offers. */
const button: Kind = (node, { ps = [] }, site) => {
  const own = Object.assign(component(node, Button), PRESS);
  for (const { nd, js, call } of ps as readonly Handler[]) {
    // The target may be a node, or carry a script, that is created after this button, so it is
    // looked up when the tree is complete.
    site.afterwards(() => {
      const target = (nd && seekNodeByPath(node, nd)) || node;
      // "didClickAny:7" gives the method didClickAny and the text "7". Without a colon data is
      // undefined, and anything after a second colon is lost.
      const [method, data] = call.split(':');
      const script = target.getComponent(js.split('/').at(-1)!);
      // The script is found once, its method at each click. If either is missing, the click does
      // nothing.
      node.on('click', () => (script?.[method as never] as ((data?: string) => void) | undefined)?.call(script, data));
    });
  }
  return own;
};

const SIDES = { t: 'top', l: 'left', r: 'right', b: 'bottom', v: 'centerY', h: 'centerX' } as const;

const widget: Kind = (node, description) => {
  const own = component(node, Align);
  for (const [key, side] of Object.entries(SIDES)) {
    const [isOn, distance, isAbsolute] = (description[key] as [unknown, number, unknown] | undefined) ?? [];
    if (!isOn) continue;
    const { width = 0, height = 0 } = node.parent ?? {};
    // A relative distance is a fraction of the parent: 0.1 under a parent 500 high gives 50 for t,
    // b and v, while l, r and h use the width. The size is read now, so later changes to the
    // parent do not count, and without a parent the result is 0.
    own[side] = isAbsolute ? distance : number(distance) * ('tbv'.includes(key) ? height : width);
  }
  return own;
};

const layout: Kind = (node, { x, y, t, l, r, b, v, h, tm, sm, axis, cellw, cellh }, site) => {
  const type = choice(LAYOUTS, tm);
  if (!type) return undefined;
  if (number(sm) === CHILDREN) {
    // Waits for the children to exist. A cell size of 0 or none keeps the child's own measure in
    // that direction.
    site.afterwards(() => {
      for (const child of node.children) child.setSize(number(cellw) || child.width, number(cellh) || child.height);
    });
  }
  // Setting reverse reads h for a horizontal layout and v for the others. The node is fitted when
  // sm is missing or exactly the number 1, so the text "1" does not count.
  const own = Object.assign(component(node, axis ? Columns : Layout), {
    type,
    spacingX: number(x),
    spacingY: number(y),
    padTop: number(t),
    padBottom: number(b),
    padLeft: number(l),
    padRight: number(r),
    reverse: !!(type === 'horizontal' ? h : v),
    fit: sm === undefined || sm === CONTAINER,
  });
  return own;
};

const scrollview: Kind = (node, description, site) => {
  const { svi, sve, svv, svh, nd } = description;
  const own = Object.assign(component(node, ScrollView), {
    inertia: !!svi,
    elastic: !!sve,
    vertical: !!svv,
    horizontal: !!svh,
    hideChild: true,
    enterAnim: false,
  });
  // The content named by the path wins, then one that the scroll view already has. A new one is
  // made last, and it needs the directions set above.
  own.content = (nd ? seekNodeByPath(node, nd) : undefined) ?? own.content ?? contentIn(viewPortOf(node), own);
  // The same description also holds the layout keys, which apply to the content and not to the
  // view.
  layout(own.content, description, site);
  return own;
};

/** What the content moves in: the first child, which is made where there is none. */
function viewPortOf(node: Node): Node {
  let [port] = node.children;
  if (!port) {
    port = new Node('mask');
    port.addComponent(Mask);
    node.addChild(port);
  }
  port.setSize(node.width, node.height);
  return port;
}

/** As wide, or as high, as the view where it does not scroll. */
function contentIn(port: Node, { vertical, horizontal }: ScrollView): Node {
  const content = new Node('content');
  // A content that scrolls both ways or not at all keeps its initial size.
  if (vertical && !horizontal) content.width = port.width;
  if (horizontal && !vertical) content.height = port.height;
  port.addChild(content);
  return content;
}

export const kinds: Readonly<Record<string, Kind>> = {
  sprite,
  label,
  labeloutline,
  richtext,
  editbox,
  button,
  widget,
  layout,
  scrollview,
  mask: (node, { i }) => Object.assign(component(node, Mask), { type: i ? 'hole' : 'rect' }),
  block: node => component(node, Block),
  // Scripts are known by the last part of their path: "a/host_script" becomes "host_script".
  script: (node, { js, ps = [] }, site) => site.addScript(node, text(js).split('/').at(-1)!, ps as readonly Property[]),
};
