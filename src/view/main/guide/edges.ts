import type { Widgets } from '../../../../content/tables/forms';
import type { GuidewidgetRow } from '../../../../content/tables/main/guide.rows';
import type { Rect } from '../../../engine';
import { DESIGN } from '../../../global/limits';
import { Config } from '../../../tables/config';

const CENTRED: GuidewidgetRow = { horizontal: 1, vertical: 1 };

type Span = [start: number, length: number];

/** `more`: how much longer the window is than the one that the place was chosen for. */
function moved([start, length]: Span, more: number, centre?: number, low?: number, high?: number): Span {
  if (centre) return [start + more / 2, length];
  if (low && high) return [start, length + more];
  return [high ? start + more : start, length];
}

function placed({ x, y, width, height }: Rect, row: GuidewidgetRow): Rect {
  const [left, wide] = moved([x, width], WinSize.width - DESIGN.width, row.horizontal, row.left, row.right);
  const [bottom, high] = moved([y, height], WinSize.height - DESIGN.height, row.vertical, row.bottom, row.top);
  return { x: left, y: bottom, width: wide, height: high };
}

/**
 * Where something stands in this window that has its place in one of the design's size. `widgets` are rows of
 * `guidewidget`, one for all rectangles or one each, an empty one meaning the one before; without any, it keeps its
 * place around the middle.
 */
export function placeBy(rects: readonly Rect[], widgets: Widgets | undefined): readonly Rect[] {
  if (!widgets) return rects.map(rect => placed(rect, CENTRED));
  const list = Array.isArray(widgets) ? widgets : [widgets];
  let row: GuidewidgetRow | undefined;
  const rows = rects.map((_rect, at) => {
    if (list[at]) row = Config('guidewidget')?.[list[at]];
    return row;
  });
  return rows.includes(undefined) ? rects : rects.map((rect, at) => placed(rect, rows[at]!));
}

export function placePoint([x, y]: readonly number[], widgets: Widgets | undefined): { x: number; y: number } {
  return placeBy([{ x, y, width: 0, height: 0 }], widgets)[0];
}
