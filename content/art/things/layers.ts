import { inside, piece } from '../kit';
import { DRAWN, MATERIALS } from './materials';

/**
 * A picture of 128 x 128 from back to front, each layer "piece material material … @x,y,scale,angle". The materials dye
 * main part, trim, cloth and lining; "x" leaves a colour as it is drawn. "=name" puts another recipe here, in one
 * material when it is given. A quotation mark before a character writes it. A first line that only has a place moves
 * the whole picture.
 */
export type Layers = string[];

const INK = '#192041';

/** What a layer draws: a piece for things, else any other drawing. */
export const pieceOf = (name: string) => piece(`item-${name}`) || piece(name);

/** Puts pictures of layers together, which may name each other. */
export class Composer {
  /** Tells the clips of a picture's layers apart. */
  private count = 0;

  constructor(private readonly recipes: Record<string, Layers>) {}

  /** The SVG text of a picture, so many units wide. */
  draw(layers: Layers, size: number): string {
    this.count = 0;
    const svg = this.stack(layers, layers[0][0] === '@' ? layers[0] : '');
    const edge = rim(svg);
    return `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 128 128">
<g transform="translate(-2 4)" opacity=".3">${edge}</g>
${edge}
${svg}
</svg>`;
  }

  private stack(layers: Layers, place: string, only?: string): string {
    const drawn = layers.filter(text => text[0] !== '@').map(text => this.layer(text, only));
    return placed(drawn.join('\n'), place);
  }

  private layer(text: string, only?: string): string {
    const [name, ...words] = text.split(' ');
    const place = words.at(-1)?.startsWith('@') ? words.pop()! : '';
    if (name[0] === '=') return this.stack(this.recipes[name.slice(1)], place, words[0] ?? only);
    const svg = name[0] === '"' ? character(name.slice(1)) : this.own(inside(pieceOf(name)));
    return placed(dye(svg, only ? [only, only, only, only] : words), place);
  }

  /** A piece with ids of its own. */
  private own(svg: string): string {
    const mark = `p${this.count++}`;
    return svg.replace(/(id="|url\(#)/g, `$1${mark}`);
  }
}

function placed(svg: string, place: string): string {
  if (!place) return svg;
  const [x = 0, y = 0, scale = 1, angle = 0] = place.slice(1).split(',').map(Number);
  return `<g transform="translate(${64 + x} ${64 + y}) rotate(${angle}) scale(${scale}) translate(-64 -64)">${svg}</g>`;
}

function dye(svg: string, materials: string[]): string {
  const colours = new Map(
    DRAWN.flatMap((tones, slot) => tones.map((tone, at) => [tone, MATERIALS[materials[slot]]?.[at]])),
  );
  return svg.replace(/#[0-9a-f]{6}/g, hex => colours.get(hex) ?? hex);
}

/** A written character, 64 high, in the middle of the square. */
function character(glyph: string): string {
  const [, colour] = DRAWN[0];
  return `<text x="64" y="87" font-family="ZCOOL XiaoWei" font-size="64" text-anchor="middle" fill="${colour}" stroke="${colour}" stroke-width="2.5">${glyph}</text>`;
}

/** The heavier ink line around the whole thing. */
function rim(svg: string): string {
  return outlines(svg)
    .replace(/<clipPath[\s\S]*?<\/clipPath>|<text[\s\S]*?<\/text>|<[a-z]+ [^>]*opacity="[^>]*\/>/g, '')
    .replace(/(fill|stroke)="#\w+"/g, `$1="${INK}"`)
    .replace(/stroke-width="([\d.]+)"/g, (_, width) => `stroke-width="${+width + 3}"`);
}

/** The markup without what is painted inside of clipped shapes. */
function outlines(svg: string): string {
  let depth = 0;
  const kept: string[] = [];
  for (const part of svg.split(/(?=<)/)) {
    if (!depth && !part.startsWith('<g clip')) kept.push(part);
    else if (part.startsWith('<g')) depth++;
    else if (part.startsWith('</g')) depth--;
  }
  return kept.join('');
}
