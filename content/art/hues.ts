const INK = '#192041';

/** Hue in degrees, saturation and lightness from 0 to 1. */
export function toHsl(hex: string): [hue: number, saturation: number, lightness: number] {
  const [r, g, b] = [1, 3, 5].map(at => Number.parseInt(hex.slice(at, at + 2), 16) / 255);
  const max = Math.max(r, g, b);
  const span = max - Math.min(r, g, b);
  const lightness = max - span / 2;
  if (!span) return [0, 0, lightness];
  const sector = max === r ? (g - b) / span + 6 : max === g ? (b - r) / span + 2 : (r - g) / span + 4;
  return [(60 * sector) % 360, span / (1 - Math.abs(2 * lightness - 1)), lightness];
}

export function toHex(hue: number, saturation: number, lightness: number): string {
  const chroma = (1 - Math.abs(2 * lightness - 1)) * saturation;
  const channels = [0, 8, 4].map(offset => {
    const k = (offset + hue / 30 + 12) % 12;
    const value = lightness - (chroma / 2) * Math.max(-1, Math.min(k - 3, 9 - k, 1));
    return Math.round(255 * value)
      .toString(16)
      .padStart(2, '0');
  });
  return `#${channels.join('')}`;
}

/** The same drawing in other hues: turned by degrees, richer or paler. Ink stays ink. */
export function turnHues(svg: string, degrees: number, richness = 1): string {
  return svg.replace(/#[0-9a-f]{6}/g, hex => {
    const [hue, saturation, lightness] = toHsl(hex);
    return hex === INK ? hex : toHex((hue + degrees) % 360, Math.min(1, saturation * richness), lightness);
  });
}
