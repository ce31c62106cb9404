import { expect, it } from 'vitest';
import { onStage } from '../../test/stage';
import { Component, engine, type Node, prefab, register, use } from '../engine';
import { room } from './room';

const DESIGN = 1000;

class page extends Component {
  picture!: Node;
  text!: Node;
  action!: Node;

  /** How high the picture is, where the text begins, and how far the action is from the lower edge, in a window. */
  in(height: number): number[] {
    const { node, picture, text, action } = this;
    node.height = height;
    engine.arrange();
    return [picture.height, height / 2 - text.y - text.height / 2, height / 2 + action.y - action.height / 2];
  }
}
register(page);

const open = () =>
  onStage(
    prefab(page, ui => (
      <node width={720} height={DESIGN}>
        {use(room, { design: DESIGN })}
        <node node={ui.picture} width={600} height={300} top={10} grows={200} />
        <node node={ui.text} width={600} height={100} top={340} />
        <node node={ui.action} width={300} height={100} bottom={20} />
      </node>
    )),
  );

it('lets the picture grow first, then opens the gaps, and leaves the action where it is', () => {
  const view = open();
  expect(view.in(DESIGN)).toEqual([300, 340, 20]);
  expect(view.in(DESIGN + 100)).toEqual([400, 440, 20]);
  expect(view.in(DESIGN + 260)).toEqual([500, 340 + 200 + 30, 20]);
  expect(view.in(DESIGN)).toEqual([300, 340, 20]);
});

it('takes heights as the view sets them later', () => {
  const view = open();
  view.in(DESIGN + 100);
  view.picture.height = 250;
  expect(view.in(DESIGN + 100)).toEqual([350, 440, 20]);
  expect(view.in(DESIGN)).toEqual([250, 340, 20]);
});

it('gives nothing to what is hidden', () => {
  const view = open();
  view.picture.active = false;
  expect(view.in(DESIGN + 100)).toEqual([300, 340 + 50, 20]);
  view.picture.active = true;
  expect(view.in(DESIGN + 100)).toEqual([400, 440, 20]);
});
