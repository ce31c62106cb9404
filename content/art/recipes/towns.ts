import { drawing } from '../dyed';
import type { Folder } from './folder';

/** The cities of the country war; "town-2-shu" is in the hands of Shu. */
export const warTown: Folder = name => drawing(`war-${name}`) || undefined;

/** What stands on the patrol's map: "build/post". */
export const patrolBuilding: Folder = name => drawing(name.replace(/^build\//, 'patrol-')) || undefined;
