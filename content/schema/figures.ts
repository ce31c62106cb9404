/** The pictures of a figure's clips, below art/role/MODEL/. */
export const FIGURE_CLIPS = {
  idle: 'act01',
  /** On screens that show a hero large. */
  shown: 'act02',
  attack: 'act03',
  walk: 'act05',
  hit: 'act07',
  death: 'act08',
  /** After a victory. */
  cheer: 'act09',
} as const;

/** Where the picture of an animation lies: what a figure does on the stage is all in one. */
export function pictureOf(path: string): string {
  return path.replace(/^(art\/role\/[^/]+)\/act0[135789]$/, '$1');
}

/** The row of `image` that shows the player's own figure in an outfit, a row of `wardrobe`. */
export const dressedIn = (outfit: number | null | undefined, image: number): number => image + 10 * (outfit ?? 0);
