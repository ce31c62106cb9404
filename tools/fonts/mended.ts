import type { TTF } from 'fonteditor-core';
import type { Cut } from './cut';

const HUI = '回'.codePointAt(0);
/** Strokes of the inner box, in units of the font. */
const STROKE = { upright: 62, level: 40 };

/** Signs that it sets in the middle of their room, and how far they belong to the left: to the word before them. */
const SIGNS = new Set([...'，：；！'].map(sign => sign.codePointAt(0)));
const ASIDE = 330;

/** ZCOOL XiaoWei draws 回 as a solid block: the hole of its frame runs the wrong way round, that of its box is missing. */
export function mended(glyph: TTF.Glyph, { family }: Cut): TTF.Glyph {
  const code = glyph.unicode?.[0];
  if (family !== 'ZCOOL XiaoWei' || !glyph.contours) return glyph;
  if (SIGNS.has(code)) return movedLeft(glyph, ASIDE);
  if (code !== HUI) return glyph;
  const [frame, box, hole] = glyph.contours;
  return { ...glyph, contours: [frame, hole.toReversed(), box, holeOf(box)] };
}

function movedLeft(glyph: TTF.Glyph, by: number): TTF.Glyph {
  const contours = glyph.contours?.map(points => points.map(point => ({ ...point, x: point.x - by })));
  return {
    ...glyph,
    contours,
    xMin: glyph.xMin - by,
    xMax: glyph.xMax - by,
    leftSideBearing: glyph.leftSideBearing - by,
  };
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
