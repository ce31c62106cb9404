import { readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const HERE = fileURLToPath(new URL('.', import.meta.url));
/** Each folder is an atlas. */
const KIT = join(HERE, 'kit');
/** What recipes put together. */
const PARTS = join(HERE, 'parts');
/** Those that are a picture as they are. */
const PICTURES = join(PARTS, 'pictures', '/');

/** Where each drawing lies, by its name: no two may share one. */
const files = new Map<string, string>();
for (const folder of [KIT, PARTS]) {
  for (const path of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
    if (!path.endsWith('.svg')) continue;
    const name = basename(path, '.svg');
    const file = join(folder, path);
    if (files.has(name)) throw new Error(`two drawings of the name "${name}": ${files.get(name)} and ${file}`);
    files.set(name, file);
  }
}

const texts = new Map<string, string>();

/** The SVG text of a drawing, or an empty text when there is none of that name. */
export function piece(name: string): string {
  const file = files.get(name);
  const text = texts.get(name) ?? (file ? readFileSync(file, 'utf8') : '');
  texts.set(name, text);
  return text;
}

export const isPicture = (name: string): boolean => !!files.get(name)?.startsWith(PICTURES);

/** The names of the drawings in each folder of the kit. */
export function kitFolders(): Record<string, string[]> {
  const folders: Record<string, string[]> = {};
  for (const folder of readdirSync(KIT).sort()) {
    folders[folder] = [...files].filter(([, file]) => file.startsWith(join(KIT, folder, '/'))).map(([name]) => name);
  }
  return folders;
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
