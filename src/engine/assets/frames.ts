import type { Atlas, SpriteFrame } from './picture';

const frames = new Map<string, SpriteFrame>();

/** Makes an atlas's pictures known by name, for prefabs and whoever changes a picture. */
export function addFrames(atlas: Atlas): void {
  for (const [name, frame] of atlas.frames) frames.set(name, frame);
}

export function addFrame(name: string, frame: SpriteFrame): void {
  frames.set(name, frame);
}

export function removeFrame(name: string): void {
  frames.delete(name);
}

export function hasFrame(name: string): boolean {
  return frames.has(name);
}

export function findFrame(name: string): SpriteFrame | undefined {
  return frames.get(name);
}

/** One that nobody has drawn is reported, and leaves a gap in the picture instead of ending the screen. */
export function frameByName(name: string): SpriteFrame | null {
  const frame = frames.get(name);
  if (!frame) console.error(`no picture of the name "${name}": it belongs into a folder of content/art/kit`);
  return frame ?? null;
}
