import { expect, it } from 'vitest';
import { addFrame, Component, type Node, Picture, prefab, register, SpriteFrame, scene } from '../../engine';
import { Landscape } from './landscape';

class meadow extends Component {
  tree!: Node;
}
register(meadow);

const HIGH = 1600;

addFrame('scene/meadow', new SpriteFrame(new Picture('meadow', 720, 1280)));

it('moves what reaches from side to side apart in a high window, and leaves its size', () => {
  const view = prefab(meadow, ui => (
    <node width={720} height={HIGH}>
      <Landscape picture="scene/meadow" isFull>
        <node node={ui.tree} x={300} y={640} width={100} height={100} />
      </Landscape>
    </node>
  )).instantiate();
  scene.addChild(view);
  const { tree } = view.getComponent(meadow)!;
  const { x, y, width } = tree.worldRect;
  const { x: left, y: bottom } = view.worldRect;
  expect([x - left, y - bottom, width]).toEqual([360 + 300 - 50, HIGH / 2 - 50, 100]);
  view.height = 1280;
  expect(tree.worldRect.y - view.worldRect.y).toBe(640 - 50);
  view.destroy();
});

it('cuts nothing off in a wide window: the picture goes on at its sides', () => {
  const view = prefab(meadow, ui => (
    <node width={960} height={1280}>
      <Landscape picture="scene/meadow">
        <node node={ui.tree} y={1230} width={100} height={100} />
      </Landscape>
    </node>
  )).instantiate();
  scene.addChild(view);
  const { tree } = view.getComponent(meadow)!;
  expect(tree.worldRect.y + tree.worldRect.height).toBe(view.worldRect.y + 1280);
  view.destroy();
});
