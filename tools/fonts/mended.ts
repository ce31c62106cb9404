import type { TTF } from 'fonteditor-core';
import type { Cut } from './cut';

const HUI = '回'.codePointAt(0);
/** Strokes of the inner box, in units of the font. */
const STROKE = { upright: 62, level: 40 };

/** ZCOOL XiaoWei draws 回 as a solid block: the hole of its frame runs the wrong way round, that of its box is missing. */
export function mended(glyph: TTF.Glyph, { family }: Cut): TTF.Glyph {
  if (family !== 'ZCOOL XiaoWei' || glyph.unicode?.[0] !== HUI || !glyph.contours) return glyph;
  const [frame, box, hole] = glyph.contours;
  return { ...glyph, contours: [frame, hole.toReversed(), box, holeOf(box)] };
}

function holeOf(box: TTF.Contour): TTF.Contour {
  const [xs, ys] = [box.map(({ x }) => x), box.map(({ y }) => y)];
  const [left, right] = [Math.min(...xs) + STROKE.upright, Math.max(...xs) - STROKE.upright];
  const [low, high] = [Math.min(...ys) + STROKE.level, Math.max(...ys) - STROKE.level];
  const corners = [
    [left, low],
    [right, low],
    [right, high],
    [left, high],
  ];
  return corners.map(([x, y]) => ({ x, y, onCurve: true }));
}
