import { sheets } from '../../../content/made/kit.json';
import { openSheets, sheetAddress } from './sheets';

/** Makes every piece of the UI known. The list is long: only what comes after the first screens imports this file. */
export const openKit = (): void => openSheets(sheets as Parameters<typeof openSheets>[0]);

export const sheetAddresses = (): string[] => Object.keys(sheets).map(sheetAddress);
