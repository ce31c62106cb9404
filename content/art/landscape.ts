import { toHex, toHsl } from './hues';
import { inside, piece } from './kit';

interface Season {
  /** Hue of grass; 90 in spring. */
  grass: number;
  /** Hue of rock and sky; 200 in spring. */
  rock: number;
  saturation: number;
  lightness: number;
}

/** What `repaint` makes of the bg-*.svg layers, which are drawn in spring. */
export const SEASONS = {
  spring: { grass: 90, rock: 200, saturation: 1, lightness: 1 },
  autumn: { grass: 46, rock: 200, saturation: 1, lightness: 1 },
  desert: { grass: 44, rock: 22, saturation: 0.9, lightness: 1.02 },
  dusk: { grass: 140, rock: 278, saturation: 0.8, lightness: 0.88 },
  snow: { grass: 190, rock: 212, saturation: 0.4, lightness: 1.16 },
  night: { grass: 170, rock: 226, saturation: 0.5, lightness: 0.62 },
} satisfies Record<string, Season>;
export type SeasonName = keyof typeof SEASONS;

/** Greens and blues change with the season; wood, gold and the sun keep their hue. */
const CHANGING_HUES = { from: 65, to: 250 };
const MAX_LIGHTNESS = 0.98;

/** Repaints a landscape layer, so that one set of layers serves many stages. */
export function repaint(svg: string, season: SeasonName): string {
  if (season === 'spring') return svg;
  const { grass, rock, saturation, lightness } = SEASONS[season];
  return svg.replace(/#[0-9a-f]{6}/gi, hex => {
    let [hue, rich, light] = toHsl(hex);
    if (hue > CHANGING_HUES.from && hue < CHANGING_HUES.to)
      hue = grass + ((rock - grass) * Math.max(0, hue - 90)) / 110;
    light = Math.min(MAX_LIGHTNESS, light * lightness);
    return toHex(hue, rich * saturation, light);
  });
}

/** Layers of the kit as one picture, 720 wide, for where nothing moves between them; with their upper edges. */
export function stacked(layers: readonly (readonly [name: string, top: number])[], height: number): string {
  const parts = layers.map(([name, top]) => `<g transform="translate(0 ${top})">${inside(piece(name))}</g>`);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="720" height="${height}">${parts.join('')}</svg>`;
}
