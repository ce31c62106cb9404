import {
  Align,
  Block,
  Component,
  type ComponentClass,
  engine,
  Layout,
  Mask,
  type Node,
  register,
  Scroll,
} from '../engine';
import { columnOf, gapsIn, inRows, type Part, shareOut } from './room_rows';
import { high_scene } from './scenery/high_scene';

const CHANGES = ['size-changed', 'active-changed', 'child-added', 'child-removed'];

/**
 * Shares what a page is higher than it was laid out for. First whatever `grows` gets it, mostly a picture; where a list
 * fills the rest of the page, that one keeps half. What is left over opens the gaps, all by the same. What counts from
 * the lower edge stays there, and what stands by `y` alone keeps to the middle.
 */
export class room extends Component {
  /** The height that the page was laid out for. */
  design = 0;
  private wasHigh = false;
  /** What has grown here: its own height, and the one that it got. */
  private readonly grown = new Map<Node, { own: number; got: number }>();
  /** By how much the gaps of a column are wider. */
  private readonly opened = new Map<Layout, number>();

  private readonly request = () => engine.needsArranging(this);

  override onLoad(): void {
    this.watch(this.node);
    this.request();
  }

  arrange(): void {
    const extra = Math.max(0, Math.round(this.node.height - this.design));
    // once more at its own height: some may have been hidden when the window became lower
    this.wasHigh ||= extra > 0;
    if (this.wasHigh) this.share(this.node, this.design, extra);
  }

  private share(page: Node, design: number, extra: number): void {
    const rows = inRows(this.partsIn(page, design));
    const { growth, gap } = shareOut(rows, extra);
    let down = 0;
    for (const { parts, opens, inner, grows } of rows) {
      if (opens) down += gap;
      for (const part of parts) {
        const lower = down + growth * part.push;
        const higher = part.fills ? extra - lower : growth * part.grows + gap * inner;
        this.move(part, part.align.centerY === undefined ? lower : lower - (extra - higher) / 2);
        if (part.grows) this.grow(part.node, higher);
        if ((part.grows || part.fills) && !sharesItself(part.node)) this.share(part.node, part.height, higher);
        this.open(part.node, inner ? gap : 0);
      }
      down += growth * grows + gap * inner;
    }
  }

  // ---- what stands there

  /** What covers a whole page is no part of it, but holds some. */
  private partsIn(page: Node, design: number): Part[] {
    return page.children.flatMap(node => {
      this.watch(node);
      const align = node.getComponent(Align);
      if (!align) return [];
      if (align.top !== 0 || align.bottom !== 0) return this.partOf(node, align, design) ?? [];
      return node.active && !sharesItself(node) ? this.partsIn(node, design) : [];
    });
  }

  private partOf(node: Node, align: Align, design: number): Part | undefined {
    const { bottom } = align;
    const fills = align.top !== undefined && bottom !== undefined;
    // what is hidden keeps its place, so that nothing moves when it shows, but takes no more
    const grows = fills || !node.active ? 0 : (align.grows ?? 0);
    const height = fills ? design - align.top! - bottom : this.heightOf(node) * Math.abs(node.scaleY);
    const top = topOf(align, design - height);
    if (top === undefined || !(height || grows)) return undefined;
    return {
      node,
      align,
      top,
      height,
      fills,
      grows,
      stays: !fills && bottom !== undefined,
      push: 0,
    };
  }

  /** Without what it got here. */
  private heightOf(node: Node): number {
    const column = columnOf(node);
    if (column) return node.height - (this.opened.get(column) ?? 0) * gapsIn(column);
    const grown = this.grown.get(node);
    return grown?.got === node.height ? grown.own : node.height;
  }

  private watch(node: Node): void {
    for (const type of CHANGES) node.on(type, this.request);
  }

  // ---- what it gets

  private move({ align, stays }: Part, down: number): void {
    if (stays || align.down === down) return;
    align.down = down;
    engine.needsArranging(align);
  }

  private grow(node: Node, higher: number): void {
    const own = this.heightOf(node);
    this.grown.set(node, { own, got: own + higher });
    node.height = own + higher;
  }

  private open(node: Node, gap: number): void {
    const column = columnOf(node);
    const before = (column && this.opened.get(column)) ?? 0;
    if (!column || gap === before) return;
    this.opened.set(column, gap);
    column.spacingY += gap - before;
    column.updateLayout();
  }
}
register(room);

/** How far something stands below the upper edge of a page that is higher by `rest`. */
function topOf({ top, bottom, centerY }: Align, rest: number): number | undefined {
  if (top !== undefined) return top;
  if (bottom !== undefined) return rest - bottom;
  return centerY === undefined ? undefined : rest / 2 - centerY;
}

const SHARING: readonly ComponentClass<Component>[] = [Scroll, Layout, Mask, Block, high_scene, room];

/** Whatever arranges by itself what stands in it. */
const sharesItself = (node: Node) => SHARING.some(type => node.getComponent(type));
