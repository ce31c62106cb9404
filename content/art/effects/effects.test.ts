import { expect, test } from 'vitest';
import type { FrameSheet, SkeletonFile } from '../../schema/animation';
import paths from '../../tables/common/animpath.json';
import actions from '../../tables/heroes/action.json';
import { recipe } from '../recipes';
import { animation } from '../recipes/animation';
import { PIXELS_PER_UNIT } from '../render';

interface Area {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Where the pictures of a skeleton lie. */
const areasOf = ({ z }: SkeletonFile): Area[] =>
  [...z.matchAll(/ (\d+) (\d+) (\d+) (\d+)$/gm)].map(([, ...numbers]) => {
    const [x, y, width, height] = numbers.map(Number);
    return { x, y, width, height };
  });

test('every animation has its frames, all of them on its picture', () => {
  for (const { path, type } of Object.values<{ path: string; type?: number }>(paths)) {
    const place = `art/${path}${type === 1 ? '/skeleton' : ''}`;
    const file = animation(place) as FrameSheet & SkeletonFile;
    const areas: Area[] = type === 1 ? areasOf(file) : file.SubTexture;
    const [width, height] = / width="(\d+)" height="(\d+)"/.exec(recipe(place)!)!.slice(1).map(Number);
    const right = Math.max(...areas.map(area => area.x + area.width));
    const bottom = Math.max(...areas.map(area => area.y + area.height));
    expect([right, bottom], path).toEqual([width * PIXELS_PER_UNIT, height * PIXELS_PER_UNIT]);
  }
});

test('every effect of a fight is an animation', () => {
  expect(Object.values(actions).filter(({ id }) => !Object.hasOwn(paths, id))).toEqual([]);
});
