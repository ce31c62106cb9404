import { sheets, version } from '../../../content/made/first_kit.json';
import { addFrames, readSheet, type SheetFile } from '../../engine';
import { scaleQuery } from './scale';

const known = new Set<string>();

/** Makes the pieces on some sheets known by their names; each sheet comes when somebody first shows a piece of it. */
export function openSheets(list: Record<string, SheetFile>): void {
  for (const [name, file] of Object.entries(list)) {
    if (!known.has(name)) addFrames(readSheet(sheetAddress(name), file));
    known.add(name);
  }
}

/** What the first screens show, of which the page brings the list along. */
export const openFirstSheets = (): void => openSheets(sheets);

export const sheetAddress = (sheet: string) => `${RES_SERVER}atlas/${sheet}.webp`;

/** The address under which browsers keep a file of the content server for good. */
export function lasting(address: string): string {
  if (!RES_SERVER || !address.startsWith(RES_SERVER)) return address;
  return `${address}?v=${version}${scaleQuery(address.slice(RES_SERVER.length))}`;
}
