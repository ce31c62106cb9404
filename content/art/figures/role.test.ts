import { expect, test } from 'vitest';
import { FIGURE_CLIPS, pictureOf } from '../../schema/figures';
import images from '../../tables/common/image.json';
import { recipe } from '../recipes';
import { roleFile } from '../recipes/role';
import { PIXELS_PER_UNIT } from '../render';
import { heroOf } from './heroes';

test('every figure of the tables is drawn', () => {
  const names = Object.values(images).flatMap(({ head, pic, model }) => [head, pic, model]);
  expect(names.filter(name => !heroOf(name))).toEqual([]);
});

// one for each way to strike
test.each(['dianwei', 'zhaoyun', 'huangzhong', 'sorcerer', 'tiger'])('%s does all that a figure does', name => {
  for (const clip of Object.values(FIGURE_CLIPS)) {
    const picture = recipe(pictureOf(`art/role/${name}/${clip}`))!;
    const [right, bottom] = / width="(\d+)" height="(\d+)"/
      .exec(picture)!
      .slice(1)
      .map(units => Number(units) * PIXELS_PER_UNIT);
    const frames = roleFile(`${name}/${clip}`)!.SubTexture;
    expect(frames.length, clip).toBeGreaterThan(2);
    expect(frames.filter(({ x, y, width, height }) => x + width > right || y + height > bottom)).toEqual([]);
  }
});

test('a figure is as tall on a screen as on the stage', () => {
  const [large, small] = [FIGURE_CLIPS.shown, FIGURE_CLIPS.idle].map(clip => {
    const [{ height, anchory, scaley }] = roleFile(`zhaoyun/${clip}`)!.SubTexture;
    return height * (1 - anchory) * scaley!;
  });
  expect(large / small).toBeCloseTo(1, 1);
});
