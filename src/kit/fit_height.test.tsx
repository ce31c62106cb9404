/*
 * Sets texts of one and two lines and checks that the node follows, also after a change of font
 * size.
 */
import { expect, it } from 'vitest';
import { onStage } from '../../test/stage';
import { Component, engine, prefab, type RichText, register, use } from '../engine';
import { fit_height } from './fit_height';

class note extends Component {
  text!: RichText;
}
register(note);

it('grows and shrinks with the text, down to its lowest', () => {
  const view = onStage(
    prefab(note, ui => (
      <node width={100} height={40}>
        {use(fit_height, { text: ui.text, margins: 10, lowest: 50 })}
        <rich bind={ui.text} fontSize={20} lineHeight={30} maxWidth={100} />
      </node>
    )),
  );
  const heights = ['一', '一二三四五六七', '一'].map(text => {
    view.text.string = text;
    return view.node.height;
  });
  // One line gives 30 + 10, raised to 50; seven signs of 20 need two lines in a width of 100, so
  // 60 + 10.
  expect(heights).toEqual([50, 70, 50]);
  // as a font does that comes late
  view.text.fontSize = 50;
  engine.arrange();
  expect(view.node.height).toBe(50);
  // At size 50 three signs no longer fit into 100; at 20 they would take one line.
  view.text.string = '一二三';
  engine.arrange();
  expect(view.node.height).toBe(70);
});
