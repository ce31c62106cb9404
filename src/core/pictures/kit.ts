import { sheets, version } from '../../../content/made/kit.json';
import { addFrames, readSheet, type SheetFile } from '../../engine';

/** Makes every piece of the UI known by its name; each sheet comes when somebody first shows a piece of it. */
export function openKit(): void {
  for (const [name, file] of Object.entries<SheetFile>(sheets)) {
    addFrames(readSheet(addressOf(name), file));
  }
}

const addressOf = (sheet: string) => `${RES_SERVER}atlas/${sheet}.webp`;

export const sheetAddresses = (): string[] => Object.keys(sheets).map(addressOf);

/** The address under which browsers keep a file of the content server for good. */
export function lasting(address: string): string {
  return RES_SERVER && address.startsWith(RES_SERVER) ? `${address}?v=${version}` : address;
}
