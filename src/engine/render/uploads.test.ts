/*
 * Plays the renderer by hand against `Uploads`: sprites or labels inside and outside a 100 by 100
 * window ask `admits` whether they may show, and `step` goes before a new round of asking. Both
 * tests share one scene, so they empty it at the end.
 */
import { expect, it } from 'vitest';
import { Picture, SpriteFrame } from '../assets/picture';
import { engine } from '../engine';
import { Node } from '../node';
import { scene } from '../scene';
import { Label } from '../widgets/label';
import { Sprite } from '../widgets/sprite';
import { Uploads } from './uploads';

it('brings what is in sight at once, and then one picture a frame of all else', () => {
  scene.setSize(100, 100);
  const uploads = new Uploads();
  const sprites = [50, 250, 350, 450].map(x => {
    const node = new Node(`${x}`);
    node.setSize(10, 10);
    node.x = x;
    scene.addChild(node);
    const sprite = node.addComponent(Sprite);
    sprite.spriteFrame = new SpriteFrame(new Picture('', 9, 9));
    return sprite;
  });
  /** Who shows a picture for the first time, as the renderer asks for it. */
  const frame = () => {
    // Cleared before the step, so that only those whom the step asks again count below.
    engine.changed.length = 0;
    for (const { node } of sprites) node.changes = 0;
    uploads.step();
    const asked = sprites.filter(({ node, spriteFrame }) => node.changes && !spriteFrame?.picture.drawing);
    return show(asked);
  };
  const show = (asked: readonly Sprite[]) => {
    const shown = asked.filter(sprite => uploads.admits(sprite, sprite.spriteFrame!.picture));
    // A picture with a drawing counts as brought: `step` lets it go and `frame` leaves it out.
    for (const { spriteFrame } of shown) spriteFrame!.picture.drawing = { destroy() {} };
    return shown.map(({ node }) => node.name).join();
  };
  expect(show(sprites)).toBe('50');
  sprites[3].node.x = 90;
  // 450 has moved into sight and comes first. Its picture makes the next step busy, so that frame
  // brings nothing; then 250 and 350 follow in the order they began to wait.
  expect([frame(), frame(), frame(), frame()]).toEqual(['450', '', '250', '350']);
  scene.destroyAllChildren();
});

it('has what stands beside the window written in time for it to come into sight', () => {
  scene.setSize(100, 100);
  const uploads = new Uploads();
  const [seen, near, far] = [50, 300, 400].map(x => {
    const node = new Node();
    node.x = x;
    scene.addChild(node);
    return node.addComponent(Label);
  });
  const admitted = () => [seen, near, far].map(label => uploads.admits(label, label));
  expect(admitted()).toEqual([true, false, false]);
  // a clock in sight does not keep the others waiting
  uploads.step();
  expect(admitted()).toEqual([true, true, false]);
  // In sight now, so it is admitted without another step.
  far.node.x = 50;
  expect(admitted()).toEqual([true, true, true]);
  scene.destroyAllChildren();
});
