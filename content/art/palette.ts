import type { Bitmap } from './render';

/** A picture of few colours. */
interface Indexed {
  width: number;
  height: number;
  /** Red, green, blue and alpha of each colour. */
  colours: [number, number, number, number][];
  /** The colour of each pixel. */
  pixels: Uint8Array;
}

/** A colour as it is blended: its channels multiplied by alpha. */
interface Shade {
  channels: [number, number, number, number];
  /** Pixels that have it. */
  count: number;
  index: number;
}

const MOST_COLOURS = 96;
const CHANNELS = [0, 1, 2, 3] as const;

/** Reduces a picture to as many colours as a byte can tell apart. Flat colours stay what they are. */
export function index({ width, height, data }: Bitmap): Indexed {
  const words = new Uint32Array(data.buffer, data.byteOffset, width * height);
  const shades = shadesOf(words);
  const groups = groupsOf([...shades.values()]);
  for (const [at, group] of groups.entries()) for (const shade of group) shade.index = at;
  const pixels = new Uint8Array(words.length);
  for (let at = 0; at < words.length; at++) {
    pixels[at] = words[at] === words[at - 1] ? pixels[at - 1] : shades.get(words[at])!.index;
  }
  return { width, height, colours: groups.map(colourOf), pixels };
}

function shadesOf(words: Uint32Array): Map<number, Shade> {
  const shades = new Map<number, Shade>();
  let last: Shade | undefined;
  for (let at = 0; at < words.length; at++) {
    const word = words[at];
    if (word !== words[at - 1]) last = shades.get(word);
    if (last) {
      last.count++;
      continue;
    }
    const alpha = word >>> 24;
    const channel = (shift: number) => (((word >>> shift) & 255) * alpha) / 255;
    last = { channels: [channel(0), channel(8), channel(16), alpha], count: 1, index: 0 };
    shades.set(word, last);
  }
  return shades;
}

/** Splits the group whose colours differ most, again and again. */
function groupsOf(all: Shade[]): Shade[][] {
  const groups = [spreadOf(all)];
  while (groups.length < MOST_COLOURS) {
    const widest = groups.reduce((most, group) => (group.spread > most.spread ? group : most));
    if (!widest.spread) break;
    const { group, channel, middle } = widest;
    const isLow = ({ channels }: Shade) => channels[channel] <= middle;
    groups.splice(groups.indexOf(widest), 1, spreadOf(group.filter(isLow)), spreadOf(group.filter(s => !isLow(s))));
  }
  return groups.map(({ group }) => group);
}

/** The channel in which a group differs most, its mean there, and how much all pixels together are off it. */
function spreadOf(group: Shade[]) {
  const total = group.reduce((sum, { count }) => sum + count, 0);
  const spreads = CHANNELS.map(channel => {
    let sum = 0;
    let squares = 0;
    for (const { channels, count } of group) {
      sum += channels[channel] * count;
      squares += channels[channel] ** 2 * count;
    }
    const middle = sum / total;
    return { group, channel, middle, spread: group.length > 1 ? squares - sum * middle : 0 };
  });
  return spreads.reduce((most, one) => (one.spread > most.spread ? one : most));
}

/** The colour that most of a group has, or else what lies in its middle. */
function colourOf(group: Shade[]): Indexed['colours'][number] {
  const total = group.reduce((sum, { count }) => sum + count, 0);
  const main = group.reduce((most, shade) => (shade.count > most.count ? shade : most));
  const [red, green, blue, alpha] =
    main.count > total / 2
      ? main.channels
      : CHANNELS.map(channel => group.reduce((sum, { channels, count }) => sum + channels[channel] * count, 0) / total);
  const clear = (value: number) => (alpha ? Math.round((value * 255) / alpha) : 0);
  return [clear(red), clear(green), clear(blue), Math.round(alpha)];
}
