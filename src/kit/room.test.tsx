import { expect, it } from 'vitest';
import { Component, engine, type Node, prefab, register, scene, use } from '../engine';
import { room } from './room';

class page extends Component {
  picture!: Node;
  text!: Node;
  action!: Node;
}
register(page);

const DESIGN = 1000;

/** Where the parts stand, from the upper edge, and how high the picture is. */
function open(height: number): number[] {
  const view = prefab(page, ui => (
    <node width={720} height={height}>
      {use(room, { design: DESIGN })}
      <node node={ui.picture} width={600} height={300} top={10} grows={200} />
      <node node={ui.text} width={600} height={100} top={340} />
      <node node={ui.action} width={300} height={100} bottom={20} />
    </node>
  )).instantiate();
  scene.addChild(view);
  engine.arrange();
  const { picture, text, action } = view.getComponent(page)!;
  const places = [picture, text, action].map(({ y }) => height / 2 - y - 50);
  const result = [picture.height, places[1], height - places[2]];
  view.destroy();
  return result;
}

it('changes nothing at the height that a page was laid out for', () => {
  expect(open(DESIGN)).toEqual([300, 340, 120]);
});

it('lets the picture grow first, then opens the gaps, and leaves the action where it is', () => {
  expect(open(DESIGN + 100)).toEqual([400, 440, 120]);
  expect(open(DESIGN + 260)).toEqual([500, 340 + 200 + 30, 120]);
});
