import type { Dyes } from '../dye';
import { at, stack } from './parts';
import list from './plates.json';
import { array } from './signs';

/** A ground with something on it. */
interface Plate {
  name: string;
  ground?: string;
  /** What is on it: the name of its drawing. */
  charge?: string;
  scale?: number;
  /** Of an array: its own among the eight signs. */
  sign?: string;
  dye?: Dyes;
}

const PARTS: Record<string, Plate> = list;

const charged = ({ charge, scale = 1 }: Plate, y = 0) => (charge ? at(0, y, scale, stack([charge])) : '');

const flag = (plate: Plate) =>
  stack(['flag-pole', `flag-cloth-${plate.ground}`, 'flag-bar'], plate.dye) + charged(plate, -36);

const words = (text: string) =>
  `<text y="12" text-anchor="middle" font-family="ZCOOL XiaoWei" font-size="34" letter-spacing="2" fill="#fff3d0" stroke="#192041" stroke-width="5" stroke-linejoin="round" paint-order="stroke">${text}</text>`;

type Window = [x: number, y: number, width: number, height: number];

/** How each kind is drawn, and the window that it fills. */
const KINDS: Record<string, { window: Window; draw: (plate: Plate, number: string) => string }> = {
  array: { window: [-137, -137, 274, 274], draw: plate => array({ charge: '', scale: 1, ...plate }) },
  flag: { window: [-138, -208, 276, 416], draw: flag },
  crest: {
    window: [-140, -140, 280, 280],
    draw: plate => stack([`legion-${plate.ground}`], plate.dye) + charged(plate),
  },
  headframe: {
    window: [-68, -68, 136, 136],
    draw: (plate, number) => stack([`headframe-${number}`]) + charged(plate, -45),
  },
  title: {
    window: [-144, -66, 288, 120],
    draw: (plate, number) => stack([`plaque-${number}`]) + charged(plate, -36) + words(plate.name),
  },
};

/** The picture of array-1, flag-baihu, crest-3, headframe-4, title-5 and the like. */
export function platePicture(name: string): string | undefined {
  if (!Object.hasOwn(PARTS, name)) return undefined;
  const [kind, number] = name.split('-');
  const { window, draw } = KINDS[kind];
  const [, , width, height] = window;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${window.join(' ')}">${draw(PARTS[name], number)}</svg>`;
}

export const plateNames = Object.keys(PARTS);
