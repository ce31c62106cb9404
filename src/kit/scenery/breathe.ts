import { delay, easeInOut, forever, type Node, scaleTo, sequence } from '../../engine';

const SECONDS = 1.3;
const RISE = 1.014;
const SOFT = easeInOut(2);

/** Keeps a standing figure from looking like a picture: it rises and sinks a little, for ever. */
export function breathe(figure: Node, after = 0): void {
  const { scaleX, scaleY } = figure;
  const breath = sequence(scaleTo(SECONDS, scaleX, scaleY * RISE, SOFT), scaleTo(SECONDS, scaleX, scaleY, SOFT));
  figure.runAction(sequence(delay(after), forever(breath)));
}
