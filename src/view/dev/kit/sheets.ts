import type { Prefab } from '../../../engine';

/** Pieces of the kit in their states, or another help for whoever builds screens. */
interface Sheet {
  title: string;
  default: Prefab;
}

const ENDING = '.sheet.tsx';
const files = import.meta.glob<Sheet>(['../../../kit/**/*.sheet.tsx', './*.sheet.tsx'], { eager: true });

/** By the names of their files. */
export const sheets = Object.entries(files).map(([path, { title, default: prefab }]) => ({
  name: path.slice(path.lastIndexOf('/') + 1, -ENDING.length),
  title,
  prefab,
}));
