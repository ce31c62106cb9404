/*
 * Checks when unused pictures are let go: under pressure for room, or after a long wait. Looks at
 * a tree of nodes decide whether a sheet is in use, and the engine's clock is moved by hand.
 */
import { expect, it } from 'vitest';
import { engine } from '../engine';
import { Node } from '../node';
import { Sprite } from '../widgets/sprite';
import { keep } from './kept';
import { registerLoader } from './loader';
import { Picture } from './picture';
import { readSheet, restSheets, type Sheet } from './sheet';

it('lets a sheet go once nobody has shown it from one look to the next, and others need its room', async () => {
  const source = {} as HTMLImageElement;
  registerLoader('png', async url => new Picture(url, 64, 64, source));
  const { picture, frames } = readSheet('rest.png', { width: 64, height: 64, scale: 2, frames: { dot: [0, 0, 8, 8] } });
  const sheet = picture as Sheet;
  const tree = new Node();
  const sprite = tree.addComponent(Sprite);
  const look = () => {
    restSheets(tree);
    // 24 million pixels exceed the room of 16 million, so whatever is kept at this moment has to
    // go.
    keep(new Picture('large.png', 6000, 4000), () => {});
    return !!sheet.source;
  };
  sprite.spriteFrame = frames.get('dot')!;
  await sheet.open();
  expect([look(), look()]).toEqual([true, true]);
  sprite.spriteFrame = null;
  expect(look()).toBe(true);
  // A touch counts as use and puts off the end by one look.
  sheet.touch();
  expect([look(), look()]).toEqual([true, false]);
  await sheet.open();
  expect(look()).toBe(true);
});

it('lets a picture go that nobody has come back for in a while', () => {
  const gone: string[] = [];
  const leave = (name: string) => keep(new Picture(name, 9, 9), () => gone.push(name));
  leave('early');
  engine.step(60);
  leave('late');
  engine.step(60);
  // 'early' has waited 120 seconds, more than the 90 allowed, and 'late' 60.
  restSheets(new Node());
  expect(gone).toEqual(['early']);
});
