import { existsSync, readFileSync } from 'node:fs';

const texts = new Map<string, string>();

/** The SVG text of a drawn piece, or an empty text when the kit has none of that name. */
export function piece(name: string): string {
  let text = texts.get(name);
  if (text === undefined) {
    const file = new URL(`kit/${name}.svg`, import.meta.url);
    text = existsSync(file) ? readFileSync(file, 'utf8') : '';
    texts.set(name, text);
  }
  return text;
}

/** What stands inside the <svg> element. */
export function inside(svg: string): string {
  return svg.replace(/^[\s\S]*?<svg[^>]*>|<\/svg>\s*$/g, '').trim();
}

/** The part of a drawing that lies in a window, `scale` times as large. */
export function view(
  svg: string,
  [x, y, width, height]: [x: number, y: number, width: number, height: number],
  scale = 1,
): string {
  const size = `width="${width * scale}" height="${height * scale}"`;
  return `<svg xmlns="http://www.w3.org/2000/svg" ${size} viewBox="${x} ${y} ${width} ${height}">${inside(svg)}</svg>`;
}
