import { ScrollView } from '../core/list/scroll_view';
import { type Align, Layout, type Node } from '../engine';

/** A gap becomes wider by no more than this. */
const WIDEST = 90;
/** The same above what fills the rest of a page: that has more use for it. */
const TIGHT = 6;
/** What stands closer than that keeps together, as a heading and its text. */
const NEAR = 16;
/** What stands below something else may still touch it. */
const TOUCH = 6;

/** Something that stands on a page, as it was laid out. */
export interface Part {
  readonly node: Node;
  readonly align: Align;
  readonly top: number;
  readonly height: number;
  /** By how much it may become higher. */
  readonly grows: number;
  /** Counts from the lower edge. */
  readonly stays: boolean;
  /** Reaches from its place down to the lower end of the page. */
  readonly fills: boolean;
  /** By how much those may grow that stand above it in the same row. */
  push: number;
}

/** Parts that stand side by side or over each other. */
export interface Row {
  readonly parts: Part[];
  /** Where the lowest of them ends. */
  end: number;
  /** By how much the row may become higher. */
  grows: number;
  /** Whether the gap above it may become wider. */
  opens: boolean;
  /** Gaps inside that may, too: it is a column. */
  inner: number;
}

/** From above. Once something counts from the lower edge, gaps below it stay as they are. */
export function inRows(parts: readonly Part[]): Row[] {
  const rows: Row[] = [];
  let isFree = true;
  for (const part of [...parts].sort((a, b) => a.top - b.top)) {
    const row = rows.at(-1);
    if (row && part.top < row.end - TOUCH) join(row, part);
    else {
      const column = isFree && !part.stays && columnOf(part.node);
      rows.push({
        parts: [part],
        end: part.top + part.height,
        grows: part.grows,
        opens: !!row && isFree && (!!column || part.top >= row.end + NEAR),
        inner: column ? gapsIn(column) : 0,
      });
    }
    isFree &&= !part.stays && !part.fills;
  }
  return rows;
}

function join(row: Row, part: Part): void {
  const above = row.parts.filter(({ top, height }) => top + height < part.top + TOUCH);
  part.push = Math.max(0, ...above.map(({ push, grows }) => push + grows));
  row.parts.push(part);
  row.end = Math.max(row.end, part.top + part.height);
  row.grows = Math.max(row.grows, part.push + part.grows);
  row.inner = 0;
}

/** Of a page that is higher by `extra`: how much of their growth rows get, from 0 to 1, and by how much each gap opens. */
export function shareOut(rows: readonly Row[], extra: number): { growth: number; gap: number } {
  const rest = rows.flatMap(({ parts }) => parts).find(({ fills }) => fills);
  const wanted = total(rows.map(({ grows }) => grows));
  const growth = wanted && Math.min(1, (rest && isList(rest.node) ? extra / 2 : extra) / wanted);
  const gaps = total(rows.map(({ opens, inner }) => Number(opens) + inner));
  const gap = gaps && Math.min(rest ? TIGHT : WIDEST, (extra - growth * wanted) / gaps);
  return { growth, gap };
}

const total = (numbers: readonly number[]) => numbers.reduce((sum, each) => sum + each, 0);

/** A list that shows more in more height, or a panel around one. */
const isList = (node: Node) => [node, ...node.children].some(each => each.getComponent(ScrollView)?.vertical);

/** What has its children below each other. */
export function columnOf(node: Node): Layout | undefined {
  const layout = node.getComponent(Layout);
  if (!layout || layout.type === 'horizontal') return undefined;
  const isColumn = layout.type === 'vertical' || node.children.every(({ width }) => width > node.width / 2);
  return isColumn ? layout : undefined;
}

export const gapsIn = ({ node }: Layout) => Math.max(0, node.children.filter(({ active }) => active).length - 1);
