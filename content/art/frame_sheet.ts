import type { FrameSheet, SheetFrame } from '../schema/animation';
import { boundsOf, PIXELS_PER_UNIT } from './render';

const SVG = 'xmlns="http://www.w3.org/2000/svg"';
/** Rows end where they would get longer than this, in units. */
const LONGEST_ROW = 1000;
/** Free units around each frame, so that none shows the edge of its neighbour. */
const MARGIN = 1;

/** A picture with all frames of an animation, and where each of them lies. */
export interface Sheet {
  svg: string;
  file: FrameSheet;
}

/**
 * Puts frames on a sheet, each cut to what it shows. They are markup around the point where the node stands;
 * `scale` is what the node takes while it shows them.
 */
export function frameSheet(name: string, frames: readonly string[], scale = 1): Sheet {
  const cells: string[] = [];
  const entries: SheetFrame[] = [];
  const sheet = { width: 0, height: 0 };
  let x = 0;
  let y = 0;
  for (const [i, frame] of frames.entries()) {
    const { left, top, width, height } = frameBox(frame);
    if (x && x + width > LONGEST_ROW) {
      x = 0;
      y = sheet.height;
    }
    cells.push(
      `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="${left} ${top} ${width} ${height}">${frame}</svg>`,
    );
    entries.push({
      name: `${name}|${i}`,
      x: x * PIXELS_PER_UNIT,
      y: y * PIXELS_PER_UNIT,
      width: width * PIXELS_PER_UNIT,
      height: height * PIXELS_PER_UNIT,
      anchorx: round(-left / width),
      anchory: round(1 + top / height),
      ...(scale !== 1 && { scalex: scale, scaley: scale }),
    });
    x += width;
    sheet.width = Math.max(sheet.width, x);
    sheet.height = Math.max(sheet.height, y + height);
  }
  const { width, height } = sheet;
  return {
    svg: `<svg ${SVG} width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${cells.join('\n')}</svg>`,
    file: { SubTexture: entries },
  };
}

function frameBox(frame: string): { left: number; top: number; width: number; height: number } {
  const { x, y, width, height } = boundsOf(`<svg ${SVG}>${frame}</svg>`);
  const [left, top] = [Math.floor(x) - MARGIN, Math.floor(y) - MARGIN];
  return { left, top, width: Math.ceil(x + width) + MARGIN - left, height: Math.ceil(y + height) + MARGIN - top };
}

/** Finer than a pixel, whatever the size. */
const round = (part: number) => Math.round(part * 1e5) / 1e5;
