/** What a draw brings, of things with their chances in percent. `roll` is a throw from 0 up to, but not, 1. */
export function outcome<Thing>(chances: readonly (readonly [Thing, number])[], roll: number): Thing {
  let above = 0;
  for (const [thing, chance] of chances) {
    above += chance / 100;
    if (roll < above) return thing;
  }
  return chances[chances.length - 1][0];
}
