/*
 * Fills a small surface with mixed sizes, checks the places for overlaps, then gives them back in
 * scattered order.
 */
import { expect, it } from 'vitest';
import { type Place, Shelves } from './shelves';

it('finds room without overlaps, and all of it again when everything is gone', () => {
  const shelves = new Shelves(100, 100);
  const fill = () => {
    const places: Place[] = [];
    for (let i = 0; i < 100; i++) {
      // Together these need far more than the surface has, so later calls return undefined.
      const place = shelves.put(10 + (i % 3) * 10, 10 + (i % 2) * 10);
      if (place) places.push(place);
    }
    return places;
  };
  const places = fill();
  const area = places.reduce((sum, place) => sum + place.width * place.height, 0);
  expect(area).toBeGreaterThan(8000);
  for (const a of places) {
    expect(a.x + a.width <= 100 && a.y + a.height <= 100).toBe(true);
    const isFree = (b: Place) =>
      a === b || a.x + a.width <= b.x || b.x + b.width <= a.x || a.y + a.height <= b.y || b.y + b.height <= a.y;
    expect(places.every(isFree)).toBe(true);
  }
  // Every second place goes first, so later ones must join gaps on both sides.
  for (const place of places.filter((_, i) => i % 2)) shelves.remove(place);
  for (const place of places.filter((_, i) => !(i % 2))) shelves.remove(place);
  // Fits only once all shelves are gone.
  expect(shelves.put(100, 100)).toBeDefined();
});
