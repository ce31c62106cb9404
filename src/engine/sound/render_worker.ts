/*
 * Renders the tune it is sent and moves the samples back uncopied.
 */
import { render } from './synth';

addEventListener('message', ({ data }) => {
  const sides = render(data);
  postMessage(sides, { transfer: sides.map(side => side.buffer) });
});
