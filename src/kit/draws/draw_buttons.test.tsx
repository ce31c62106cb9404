/*
 * Mounts the two buttons in a small screen, runs the click of both and checks that the screen's
 * draw hears 1 and then 10.
 */
import { expect, it } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { Button, Component, isDeed, prefab, register, scene } from '../../engine';
import { DrawButtons } from './buttons';
import type { draw_buttons } from './draw_buttons';

class tea_draw extends Component {
  buttons!: draw_buttons;
  drawn: number[] = [];
  draw(times: number): void {
    this.drawn.push(times);
  }
}
register(tea_draw);

it('both buttons belong to the screen that draws, whose others rest with them', () => {
  fakeKivra();
  const node = prefab(tea_draw, ui => <DrawButtons bind={ui.buttons} draw={ui.draw} />).instantiate();
  const view = node.getComponent(tea_draw)!;
  scene.addChild(node);
  const clicks = view.buttons.buttons.map(button => button.getComponent(Button)!.click);
  for (const click of clicks) click?.({} as never, undefined);
  expect(view.drawn).toEqual([1, 10]);
  // The buttons hold a wrapper made in onLoad, not ui.draw itself, so the target has to be carried
  // over to it by Object.assign.
  expect(clicks.map(click => isDeed(click) && click.target)).toEqual([view, view]);
  node.destroy();
});
