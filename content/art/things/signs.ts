import { at, stack } from './parts';

const INK = '#192041';

/** The lines of the eight signs from the bottom, 1 whole, 0 broken; their colour, and that of a plate of their element. */
const SIGNS = {
  乾: ['111', '#b8901c', '#fff6d8'],
  坤: ['000', '#7a5a40', '#f0e4cc'],
  坎: ['010', '#1f6fb4', '#dceefc'],
  离: ['101', '#d8432f', '#ffe3d6'],
  震: ['100', '#7a4fb4', '#efe4fa'],
  巽: ['011', '#2f9a7a', '#dff5e8'],
  艮: ['001', '#6b5a4a', '#ece2d4'],
  兑: ['110', '#5f8fb0', '#eaf4f8'],
} as const;
type Sign = keyof typeof SIGNS;

interface Bars {
  width: number;
  height: number;
  step: number;
  gap: number;
}

/** Lines one over the other around (0, 0), each in its colour. */
function bars(lines: string, { width, height, step, gap }: Bars, colours: string[]): string {
  const half = (width - gap) / 2;
  return [...lines]
    .map((line, i) => {
      const y = ((lines.length - 1) / 2 - i) * step - height / 2;
      const bar = (x: number, length: number) =>
        `<rect x="${x}" y="${y}" width="${length}" height="${height}" rx="2" fill="${colours[i]}" stroke="${INK}" stroke-width="3"/>`;
      return line === '1' ? bar(-width / 2, width) : bar(-width / 2, half) + bar(gap / 2, half);
    })
    .join('');
}

const SIX: Bars = { width: 58, height: 7.5, step: 11.5, gap: 11 };
const THREE: Bars = { width: 40, height: 6.4, step: 10.2, gap: 9 };

/** What each place of a suit stands for. */
const PLACES: Sign[] = ['乾', '坤', '坎', '离'];
/** The sign that a suit adds: the first eight above that of the place, the others below. */
const SUITS: Sign[] = ['乾', '坤', '巽', '坎', '震', '兑', '离', '艮', '震', '巽', '艮', '兑'];
const FIRST_SUITS = 8;
/** Rims of their plates by rank, and of the plates of the others, which are never of the first ranks. */
const RIMS = ['#cf9a5a', '#c4d0d8', '#5fb49c'];
const LATE_RIM = '#ffd76a';

/** A trigram of a suit, 1 to 12, and a place, 1 to 4. Its rim changes with the first three ranks. */
export function trigram(suit: number, place: number, rank: number): string {
  const [own, added] = [PLACES[place - 1], SUITS[suit - 1]];
  const isFirst = suit <= FIRST_SUITS;
  const [lower, upper] = isFirst ? [own, added] : [added, own];
  const [lines, colour] = [SIGNS[lower][0] + SIGNS[upper][0], [lower, upper].map(sign => SIGNS[sign][1])];
  const trim = isFirst ? RIMS[rank - 1] : LATE_RIM;
  const colours = [...lines].map((_, i) => colour[i < 3 ? 0 : 1]);
  return stack([`trigram-plate-${suit}`], { trim, plate: SIGNS[own][2] }) + bars(lines, SIX, colours);
}

/** The signs in their ring, clockwise from above. */
const RING: Sign[] = ['离', '坤', '兑', '乾', '坎', '艮', '震', '巽'];

/** The disc of a suit: the eight signs, its own one lit, about what it is named after. */
export function array({ sign, charge, scale }: { sign?: string; charge: string; scale: number }): string {
  const ring = RING.map((name, i) => {
    const colour = name === sign ? '#ffd56a' : '#f6ecd2';
    const lines = bars(SIGNS[name][0], THREE, [colour, colour, colour]);
    return `<g transform="rotate(${i * 45}) translate(0 -88)">${lines}</g>`;
  });
  return stack(['array-disc']) + ring.join('') + at(0, 0, scale, stack([charge]));
}
