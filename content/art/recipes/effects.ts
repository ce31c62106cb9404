import type { FrameSheet, SkeletonFile } from '../../schema/animation';
import { effects, SCALES } from '../effects';
import { lantern } from '../effects/lantern';
import { frameSheet, type Sheet } from '../frame_sheet';

const LANTERN = 'lantern/skeleton';
const sheets = new Map<string, Sheet>();

function sheetOf(name: string): Sheet | undefined {
  if (!Object.hasOwn(effects, name)) return undefined;
  const sheet = sheets.get(name) ?? frameSheet(name, effects[name](), SCALES[name]);
  sheets.set(name, sheet);
  return sheet;
}

/** The pictures below art/effect/. */
export const effectPicture = (name: string): string | undefined =>
  name === LANTERN ? lantern.svg : sheetOf(name)?.svg;

/** What tells how to play them. */
export const effectFile = (name: string): FrameSheet | SkeletonFile | undefined =>
  name === LANTERN ? lantern.file : sheetOf(name)?.file;
