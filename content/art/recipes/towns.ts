import { drawing, dyed } from '../dyed';
import type { Folder } from './folder';

const TOWNS = ['town-1', 'town-2', 'town-3', 'pass', 'camp', 'port'];
const CAPITALS = ['capital-wei', 'capital-shu', 'capital-wu'];

/** The cities of the country war; "town-2-shu" is in the hands of Shu. */
export const warTown: Folder = name => drawing(`war-${name}`) || undefined;

export const townNames = (): string[] => [
  ...CAPITALS,
  ...TOWNS.flatMap(town => [town, ...Object.keys(dyed(`war-${town}`)).map(name => name.replace('war-', ''))]),
];

/** What stands on the patrol's map: "build/post". */
export const patrolBuilding: Folder = name => drawing(name.replace(/^build\//, 'patrol-')) || undefined;
