import { ScrollView } from '../core/list/scroll_view';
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
import { high_scene } from './scenery/high_scene';

/** Between two groups, and between the rows of a column, no more than this is added. */
const WIDEST = 90;
const TIGHT = 6;
/** What stands closer than that keeps together, as a heading and its text. */
const NEAR = 16;
/** Something below an edge may touch it. */
const OVERLAP = 6;

/** One of those that stand on a page, and where it was laid out. */
interface Part {
  node: Node;
  align: Align | null;
  top: number;
  height: number;
  /** Reaches from its place down to a distance from the lower edge. */
  fills: boolean;
  /** Counts from the lower edge. */
  stays: boolean;
  grows: number;
}

/** Parts that stand side by side, or over each other: they keep together. */
interface Group {
  parts: Part[];
  top: number;
  end: number;
}

const OWN_ROOM: readonly ComponentClass<Component>[] = [Scroll, ScrollView, Layout, Mask, Block];

/**
 * Shares what a window has more than the 1280 units that pages are laid out for. First what `grows` gets it, mostly the
 * picture of a page (half of it where a list fills the rest), then the gaps between groups, all the same; what counts from the lower edge stays there. At 1280
 * it changes nothing.
 */
export class room extends Component {
  /** The height that its parts were laid out for. */
  design = 0;
  private isSpread = false;
  private readonly heights = new Map<Node, number>();
  private readonly watched = new Set<Node>();
  private readonly gaps = new Map<Layout, number>();
  private readonly request = () => engine.needsArranging(this);

  override onLoad(): void {
    this.watch(this.node);
    this.request();
  }

  override onDestroy(): void {
    for (const node of this.watched) node.targetOff(this);
  }

  private watch(node: Node): void {
    if (this.watched.has(node)) return;
    this.watched.add(node);
    for (const type of ['size-changed', 'active-changed', 'child-added', 'child-removed'])
      node.on(type, this.request, this);
  }

  arrange(): void {
    const extra = Math.round(this.node.height - this.design);
    if (extra <= 0 && !this.isSpread) return;
    this.isSpread = extra > 0;
    const groups = this.groups();
    this.share(groups, Math.max(0, extra));
  }

  private groups(): Group[] {
    const parts = this.partsIn(this.node);
    parts.sort((a, b) => a.top - b.top);
    const groups: Group[] = [];
    for (const part of parts) {
      const last = groups.at(-1);
      const end = part.top + part.height;
      // a column has gaps of its own, of which the one above it is the first
      if (last && part.top < last.end + (columnOf(part) ? -OVERLAP : NEAR)) {
        last.parts.push(part);
        last.end = Math.max(last.end, end);
      } else groups.push({ parts: [part], top: part.top, end });
    }
    return groups;
  }

  /** What covers the whole room is none of its own: those who stand in it are in this one. */
  private partsIn(node: Node): Part[] {
    return node.children.flatMap(child => {
      const { top, bottom } = child.getComponent(Align) ?? {};
      this.watch(child);
      if (top !== 0 || bottom !== 0) return this.partOf(child) ?? [];
      return child.active && !OWN_ROOM.some(type => child.getComponent(type)) ? this.partsIn(child) : [];
    });
  }

  private partOf(node: Node): Part | undefined {
    const align = node.getComponent(Align);
    const { top, bottom, centerY, grows = 0 } = align ?? {};
    const height = this.designOf(node) * Math.abs(node.scaleY);
    const fills = top !== undefined && bottom !== undefined;
    if (fills) {
      const own = this.design - top - bottom;
      if (!OWN_ROOM.some(type => node.getComponent(type))) this.roomIn(node, own);
      return { node, align, top, height: own, fills, stays: false, grows: 0 };
    }
    if (!height && !grows) return undefined;
    if (grows && !node.getComponent(high_scene)) this.roomIn(node, height);
    const part = { node, align, height, fills, stays: bottom !== undefined, grows };
    if (top !== undefined) return { ...part, top };
    if (bottom !== undefined) return { ...part, top: this.design - bottom - height };
    if (centerY !== undefined) return { ...part, top: (this.design - height) / 2 - centerY };
    return undefined;
  }

  /** Its own height, without what it has got here. */
  private designOf(node: Node): number {
    const column = node.getComponent(Layout);
    const spacing = column && this.gaps.get(column);
    if (column && spacing != null) return node.height - (column.spacingY - spacing) * rowsOf(column);
    return this.heights.get(node) ?? node.height;
  }

  /** Whoever fills a room has one, too, and whoever grows. */
  private roomIn(node: Node, design: number): void {
    const own = node.getComponent(room) ?? node.addComponent(room);
    if (own.design === design) return;
    own.design = design;
    own.request();
  }

  private share(groups: readonly Group[], extra: number): void {
    const wanted = groups.map(({ parts }) => Math.max(0, ...parts.map(part => pushOf(part, parts) + part.grows)));
    const sum = total(wanted);
    const isListed = groups.some(({ parts }) => parts.some(({ fills, node }) => fills && isList(node)));
    const growth = Math.min(isListed ? extra / 2 : extra, sum);
    const part = sum && growth / sum;
    const last = groups.findIndex(({ parts }) => parts.some(({ fills, stays }) => fills || stays));
    const moved = last < 0 ? groups : groups.slice(0, last + 1);
    const columns = moved.map(({ parts }) => (parts.length > 1 ? undefined : columnOf(parts[0])));
    const rows = columns.map(column => (column ? rowsOf(column) : 0));
    // a panel that fills the rest has a room of its own
    const widest = groups[last]?.parts.some(({ fills }) => fills) ? TIGHT : WIDEST;
    const gap = Math.min(widest, (extra - growth) / Math.max(1, moved.length - 1 + total(rows)));
    let down = 0;
    for (const [at, { parts }] of groups.entries()) {
      for (const each of parts) this.place(each, down + part * pushOf(each, parts), extra, part * each.grows);
      this.open(columns[at], gap);
      down += part * wanted[at] + gap * (rows[at] ?? 0);
      if (last < 0 || at < last) down += gap;
    }
  }

  /** Gives the rows of a column that much more between them. */
  private open(column: Layout | undefined, gap: number): void {
    if (!column) return;
    const spacing = this.gaps.get(column) ?? column.spacingY;
    this.gaps.set(column, spacing);
    column.spacingY = spacing + gap;
    column.updateLayout();
  }

  private place({ node, align, fills, stays, grows }: Part, down: number, extra: number, more: number): void {
    if (grows) {
      const height = this.heights.get(node) ?? node.height;
      this.heights.set(node, height);
      node.height = height + more;
    }
    if (!align || stays) return;
    align.down = align.centerY !== undefined && !fills ? down - extra / 2 : down;
    engine.needsArranging(align);
  }
}

/** A list, or a panel around one: it shows more rows. */
const isList = (node: Node) => [node, ...node.children].some(each => each.getComponent(ScrollView));

/** Rows below each other are as many groups. */
function columnOf({ node, stays }: Part): Layout | undefined {
  const layout = node.getComponent(Layout);
  if (!layout || stays || layout.type === 'horizontal') return undefined;
  const isColumn = layout.type === 'vertical' || node.children.every(({ width }) => width > node.width / 2);
  return isColumn ? layout : undefined;
}

/** How far a part goes down when all that stands above it in its group has grown. */
function pushOf(part: Part, group: readonly Part[]): number {
  const above = group.filter(each => each !== part && each.grows && each.top + each.height < part.top + OVERLAP);
  return Math.max(0, ...above.map(each => pushOf(each, group) + each.grows));
}

const total = (numbers: readonly number[]) => numbers.reduce((sum, each) => sum + each, 0);

/** Gaps between the rows of a column. */
const rowsOf = ({ node }: Layout) => Math.max(0, node.children.filter(({ active }) => active).length - 1);

register(room);
